import type { ApolloClient } from '@apollo/client';

import { track } from '@/core/analytics';
import { mutate, RefusedError } from '@/core/gateway';
import { GET_INFORMATIONS_TOP_UP } from '@/data/mealCard';
import { graphql } from '@/graphql/graphql';
import type { SheetLook } from '@/platform/paymentSheet.types';

import { intentIdOf, showPaymentSheet } from '../paymentSheet';

export const PAYMENT_SHEET = graphql(`
  mutation PaymentSheet($beneficiaryId: ID) {
    paymentSheet(beneficiaryId: $beneficiaryId) {
      clientSecret
      customer
      ephemeralKey
      publishableKey
    }
  }
`);

export const CREATE_TOKENIZED_CARDS = graphql(`
  mutation createTokenizedCard($queryInput: TokenizedCardInput!) {
    createTokenizedCard(queryInput: $queryInput)
  }
`);

type Linking = { beneficiaryId: string; label: string; look: SheetLook };

/** Lets a bank card pay what the meal card cannot; false when the user closes the sheet. */
export async function linkBankCard(
  client: ApolloClient,
  { beneficiaryId, label, look }: Linking,
): Promise<boolean> {
  const { paymentSheet } = await mutate(client, PAYMENT_SHEET, { beneficiaryId });
  if (!paymentSheet) throw new RefusedError('No payment sheet came back');
  if (!(await showPaymentSheet({ kind: 'link', ...paymentSheet }, look))) return false;

  const setupIntentId = intentIdOf(paymentSheet.clientSecret);
  const { createTokenizedCard } = await mutate(
    client,
    CREATE_TOKENIZED_CARDS,
    { queryInput: { label, setupIntentId, userUuid: beneficiaryId } },
    {
      name: `bank card ${setupIntentId}`,
      findAnswer: async () =>
        (await hasBankCard(client, beneficiaryId)) ? { createTokenizedCard: true } : undefined,
    },
  );
  if (!createTokenizedCard) throw new RefusedError('The bank card is not linked');
  void track('linkCreditCard');
  return true;
}

async function hasBankCard(client: ApolloClient, beneficiaryId: string) {
  const { data } = await client.query({
    query: GET_INFORMATIONS_TOP_UP,
    variables: { beneficiaryId },
    // The screens learn of the card only when its success has been read.
    fetchPolicy: 'no-cache',
  });
  return Boolean(data?.informationsTopUp?.tokenizedCards?.length);
}
