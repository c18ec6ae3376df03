import type { ApolloClient } from '@apollo/client';

import { track } from '@/core/analytics';
import { mutate, RefusedError } from '@/core/gateway';
import { BLOCK_CUSTOMER_CARD, readCard, type MealCard } from '@/data/mealCard';
import { CardStatusType, type CardBlockingReason } from '@/graphql/schema';

const gone: readonly unknown[] = [
  CardStatusType.Lost,
  CardStatusType.Stolen,
  CardStatusType.Destroyed,
];

const isGone = (card?: Pick<MealCard, 'status'> | null) => gone.includes(card?.status);

export type Opposition = {
  beneficiaryId: string;
  cardId: string;
  cardBlockingReason: CardBlockingReason;
};

/** Done only when the card that comes back can no longer pay. */
export async function blockCard(client: ApolloClient, queryInput: Opposition) {
  const { blockCustomerCard: card } = await mutate(
    client,
    BLOCK_CUSTOMER_CARD,
    { queryInput },
    {
      name: `opposition of ${queryInput.cardId}`,
      findAnswer: async () => {
        const found = await readCard(client, queryInput);
        return found && isGone(found) ? { blockCustomerCard: found } : undefined;
      },
    },
  );
  if (!isGone(card) && card?.status !== CardStatusType.Blocked) {
    throw new RefusedError('The card can still pay');
  }
  void track('cardBlocked');
}
