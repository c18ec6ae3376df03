import type { ApolloClient } from '@apollo/client';

import { change, isApiError, refresh, RefusedError } from '@/core/gateway';
import { FOOD_CUSTOMER_CARDS, readCard } from '@/data/mealCard';
import { graphql } from '@/graphql/graphql';
import { CardStatusType, ErrorType } from '@/graphql/schema';

export const ACTIVATE_FOOD_CARD = graphql(`
  mutation ActivateCustomerCard($queryInput: ActivateCustomerCardQueryInput!) {
    activateCustomerCard(queryInput: $queryInput) {
      cardNumber
      contactlessPayment
      expirationDate
      hashedCode
      id
      status
    }
  }
`);

export const GET_FOOD_CARD_PIN_CODE = graphql(`
  query PinCode($queryInput: PinCodeQueryInput!) {
    pinCode(queryInput: $queryInput) {
      pin
    }
  }
`);

/** Whoever knows the code on the back of a card holds it in their hands. */
export type PrintedCode = { beneficiaryId: string; cardId: string; code: string };

export async function activateFoodCard(
  client: ApolloClient,
  { beneficiaryId, cardId, code }: PrintedCode,
) {
  await change(
    client,
    ACTIVATE_FOOD_CARD,
    { queryInput: { beneficiaryId, cardNumberValidation: code } },
    {
      of: cardId,
      done: ({ activateCustomerCard: cards }) => cards?.[0]?.status === CardStatusType.Active,
      find: async () =>
        (await readCard(client, { beneficiaryId, cardId }))?.status === CardStatusType.Active,
    },
  );
  void refresh(client, FOOD_CUSTOMER_CARDS, { beneficiaryId });
}

/** The PIN is stored nowhere. */
export async function readFoodCardPin(
  client: ApolloClient,
  { beneficiaryId, cardId, code }: PrintedCode,
): Promise<string> {
  const { data } = await client.query({
    query: GET_FOOD_CARD_PIN_CODE,
    variables: { queryInput: { beneficiaryId, cardId, cardNumberValidation: code } },
    fetchPolicy: 'no-cache',
  });
  const pin = data?.pinCode?.pin;
  if (!pin) throw new RefusedError('No PIN came back');
  return pin;
}

const breakdowns = [ErrorType.Internal, ErrorType.Unavailable, ErrorType.Unknown];

/** Whether the gateway has judged the code: it may also be out of reach, or out of order. */
export const isCodeRefused = (error: unknown): boolean =>
  error instanceof RefusedError ||
  (isApiError(error) && !breakdowns.some((code) => isApiError(error, code)));
