import type { ApolloClient } from '@apollo/client';

import { FOOD_CUSTOMER_CARDS, type MealCard } from './documents';

/** Asks the gateway how one card is now. */
export async function readCard(
  client: ApolloClient,
  { beneficiaryId, cardId }: { beneficiaryId: string; cardId: string },
): Promise<MealCard | undefined> {
  const { data } = await client.query({
    query: FOOD_CUSTOMER_CARDS,
    variables: { beneficiaryId },
    fetchPolicy: 'network-only',
  });
  return data?.foodCustomerCards?.items.find(({ id }) => id === cardId);
}
