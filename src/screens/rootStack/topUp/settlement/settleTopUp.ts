import type { ApolloClient } from '@apollo/client';

import { change, refresh, RefusedError } from '@/core/gateway';
import { GET_INFORMATIONS_TOP_UP, readTopUp } from '@/data/mealCard';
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
    await change(
      client,
      REGULARIZE_TOKENIZED_CARDS,
      { beneficiaryId },
      {
        done: (answer) => answer.regularizeTokenizedCards,
        find: async () => !Number((await readTopUp(client, beneficiaryId)).unpaidAmount?.value),
      },
    );
    await paidSettlement.forget(beneficiaryId);
  } finally {
    await refresh(client, GET_INFORMATIONS_TOP_UP, { beneficiaryId });
  }
}

async function pay(client: ApolloClient, { beneficiaryId, look }: Settlement) {
  // Nothing is paid by it yet: one that got lost is asked for again.
  const intent = await change(
    client,
    REGULARIZE_NOT_PAID_TRANSACTIONS_TOPUP,
    { beneficiaryId },
    { done: (answer) => answer.regularizeNotPaidTransactionsTopUp },
  );
  const isPaid = await showPaymentSheet({ kind: 'pay', ...intent }, look);
  if (!isPaid) throw new RefusedError('The payment sheet was closed');
  await paidSettlement.remember(beneficiaryId, intentIdOf(intent.clientSecret));
}
