import type { ApolloClient } from '@apollo/client';

import { mutate, refresh, RefusedError } from '@/core/gateway';
import { GET_INFORMATIONS_TOP_UP } from '@/data/mealCard';
import { graphql } from '@/graphql/graphql';
import type { SheetLook } from '@/platform/paymentSheet.types';

import { intentIdOf, showPaymentSheet } from '../paymentSheet';
import { paidSettlement } from './paidSettlement';

export const REGULARIZE_NOT_PAID_TRANSACTIONS_TOPUP = graphql(`
  mutation RegularizeNotPaidTransactionsTopUp($beneficiaryId: ID!) {
    regularizeNotPaidTransactionsTopUp(beneficiaryId: $beneficiaryId) {
      amount {
        currency
        value
      }
      clientSecret
      customer
      ephemeralKey
      publishableKey
    }
  }
`);

export const REGULARIZE_TOKENIZED_CARDS = graphql(`
  mutation RegularizeTokenizedCards($beneficiaryId: ID!) {
    regularizeTokenizedCards(beneficiaryId: $beneficiaryId)
  }
`);

type Settlement = { beneficiaryId: string; look: SheetLook };

/** Pays what is owed and has it confirmed. What is paid is not paid again: only confirmed. */
export async function settleTopUp(client: ApolloClient, settlement: Settlement) {
  const { beneficiaryId } = settlement;
  if (!(await paidSettlement.get(beneficiaryId))) await pay(client, settlement);
  try {
    const answer = await mutate(client, REGULARIZE_TOKENIZED_CARDS, { beneficiaryId });
    if (!answer.regularizeTokenizedCards) throw new RefusedError('The payment is not confirmed');
    await paidSettlement.forget(beneficiaryId);
  } finally {
    await refresh(client, GET_INFORMATIONS_TOP_UP, { beneficiaryId });
  }
}

async function pay(client: ApolloClient, { beneficiaryId, look }: Settlement) {
  const answer = await mutate(client, REGULARIZE_NOT_PAID_TRANSACTIONS_TOPUP, { beneficiaryId });
  const intent = answer.regularizeNotPaidTransactionsTopUp;
  if (!intent) throw new RefusedError('Something went wrong fetching paymentIntent');
  const isPaid = await showPaymentSheet({ kind: 'pay', ...intent }, look);
  if (!isPaid) throw new RefusedError('The payment sheet was closed');
  await paidSettlement.remember(beneficiaryId, intentIdOf(intent.clientSecret));
}
