import type { ApolloClient } from '@apollo/client';

import { track } from '@/core/analytics';
import { change } from '@/core/gateway';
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
  await change(
    client,
    BLOCK_CUSTOMER_CARD,
    { queryInput },
    {
      of: queryInput.cardId,
      done: ({ blockCustomerCard: card }) =>
        isGone(card) || card?.status === CardStatusType.Blocked,
      find: async () => isGone(await readCard(client, queryInput)),
    },
  );
  void track('cardBlocked');
}
