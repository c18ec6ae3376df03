import type { ApolloClient } from '@apollo/client';

import { mutate, refresh, RefusedError } from '@/core/gateway';
import { FOOD_CUSTOMER_CARDS, readCard, UNLOCK_FOOD_CARD } from '@/data/mealCard';
import { CardStatusType } from '@/graphql/schema';

import { rememberUnblockedCard } from './unblockedCard';

export type OwnCard = { beneficiaryId: string; cardId: string };

/** Lets the card's PIN be tried again, and remembers that its chip must still learn of it. */
export async function unblockPin(client: ApolloClient, card: OwnCard) {
  const { unblockPin: answered } = await mutate(
    client,
    UNLOCK_FOOD_CARD,
    { queryInput: card },
    {
      name: `PIN of ${card.cardId}`,
      findAnswer: async () => {
        const found = await readCard(client, card);
        const isDone = found && found.status !== CardStatusType.Blocked;
        return isDone ? { unblockPin: found } : undefined;
      },
    },
  );
  if (!answered) throw new RefusedError('No card came back');
  rememberUnblockedCard(card.cardId);
  await refresh(client, FOOD_CUSTOMER_CARDS, { beneficiaryId: card.beneficiaryId });
}
