import type { ApolloClient } from '@apollo/client';

import { mutate, refresh, RefusedError } from '@/core/gateway';
import { FOOD_CUSTOMER_CARDS } from '@/data/mealCard';
import { graphql } from '@/graphql/graphql';

export const CREATE_CARD_FOR_BENEFICIARY = graphql(`
  mutation createCardForBeneficiary($queryInput: OrderCustomerCardOrderQueryInput!) {
    createCardForBeneficiary(queryInput: $queryInput) {
      id
    }
  }
`);

async function readCardIds(client: ApolloClient, beneficiaryId: string) {
  const { data } = await client.query({
    query: FOOD_CUSTOMER_CARDS,
    variables: { beneficiaryId },
    fetchPolicy: 'network-only',
  });
  return data?.foodCustomerCards?.items.map(({ id }) => id) ?? [];
}

export type MealCardOrder = { beneficiaryId: string; addressId: string };

/** Has a new meal card sent to an address: one card, even if the gateway's answer gets lost. */
export async function orderMealCard(
  client: ApolloClient,
  { beneficiaryId, addressId }: MealCardOrder,
) {
  const known = await readCardIds(client, beneficiaryId);
  const answer = await mutate(
    client,
    CREATE_CARD_FOR_BENEFICIARY,
    { queryInput: { beneficiaryId, organizationDeliveryAddressId: addressId } },
    {
      name: `meal card of ${beneficiaryId}`,
      findAnswer: async () => {
        const ids = await readCardIds(client, beneficiaryId);
        const id = ids.find((one) => one && !known.includes(one));
        return id ? { createCardForBeneficiary: { id } } : undefined;
      },
    },
  );
  if (!answer.createCardForBeneficiary?.id) throw new RefusedError('No card has been ordered');
  await refresh(client, FOOD_CUSTOMER_CARDS, { beneficiaryId });
}
