import type { ApolloClient } from '@apollo/client';

import { fetchCompleteList } from '@/core/gateway';
import type { ResultOf } from '@/graphql/graphql';

import { FOOD_CUSTOMER_CARDS, type MealCard } from './documents';

type Response = Partial<ResultOf<typeof FOOD_CUSTOMER_CARDS>>;

/** Null means that the user has no cards. Returns undefined if they could not be read. */
export const toMealCards = ({
  foodCustomerCards: cards,
}: Response): readonly MealCard[] | undefined => (cards === null ? [] : cards?.items);

/** Fetches the user's cards. Throws if they could not be read. */
export async function fetchMealCards(
  client: ApolloClient,
  beneficiaryId: string,
  fetchQuery = fetchCompleteList,
): Promise<readonly MealCard[]> {
  const cards = toMealCards(
    (await fetchQuery(client, FOOD_CUSTOMER_CARDS, { beneficiaryId })) ?? {},
  );
  if (!cards) throw new Error('The meal cards could not be read');
  return cards;
}

export async function fetchMealCard(
  client: ApolloClient,
  { beneficiaryId, cardId }: { beneficiaryId: string; cardId: string },
): Promise<MealCard | undefined> {
  return (await fetchMealCards(client, beneficiaryId)).find(({ id }) => id === cardId);
}
