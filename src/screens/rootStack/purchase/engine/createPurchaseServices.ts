import type { ApolloClient } from '@apollo/client';

import { track } from '@/core/analytics';
import { ProfileManager } from '@/core/config';
import { CURRENT_USER } from '@/core/session';
import { withTimeLimit } from '@/core/withTimeLimit';
import { CartStatus } from '@/graphql/schema';

import type { PurchaseServices } from './createPurchaseEngine';
import { limitRequest } from './limitRequest';
import { payByCard } from './payByCard';
import { ASYNC_PURCHASE, PURCHASE_STATUS } from './purchaseDocuments';
import { idOf, type Purchase, type StatusAnswer } from './purchaseMachine';
import { forgetPurchase, rememberPurchase } from './purchaseRecord';

const LONGEST_QUESTION = 10_000;
/** By this error the mock gateway of end-to-end tests says that an order is done. */
const DONE_IN_TESTS = -99;

const trackSent = (purchase: Purchase) =>
  void track('AsyncPurchase', { cart_uuid: idOf(purchase) });

async function findUserId(client: ApolloClient): Promise<string | undefined> {
  const { data } = await client.query({ query: CURRENT_USER, fetchPolicy: 'cache-first' });
  return data?.authenticatedUser?.id;
}

async function order(client: ApolloClient, purchase: Purchase): Promise<boolean> {
  void track('purchaseConfirmationByDotation');
  try {
    const { data } = await client.mutate({
      mutation: ASYNC_PURCHASE,
      variables: { request: purchase.purchaseRequest },
      fetchPolicy: 'no-cache',
      context: limitRequest(),
    });
    trackSent(purchase);
    return data?.proposalPurchase?.__typename === 'PurchaseResponse';
  } catch (error) {
    console.error('The order got no answer: ', error);
    return false;
  }
}

async function askStatus(client: ApolloClient, cartUuid: string): Promise<StatusAnswer> {
  const question = client.query({
    query: PURCHASE_STATUS,
    variables: { cartUuid },
    fetchPolicy: 'no-cache',
  });
  const answer = await withTimeLimit(question, LONGEST_QUESTION, undefined);
  if (!answer) throw new Error('The gateway takes too long to tell how the order stands.');
  const { status, error } = answer.data?.purchaseStatus ?? {};
  return ProfileManager.PROFILE === 'e2e' && error?.code === DONE_IN_TESTS
    ? { status: CartStatus.Success }
    : { status, errorCode: error?.code };
}

/** What a purchase needs of the gateway and the phone's store. */
export const createPurchaseServices = (client: ApolloClient): PurchaseServices => ({
  order: (purchase) => order(client, purchase),
  pay: async (purchase) => {
    void track('checkoutStep2');
    const answer = await payByCard(client, purchase);
    if (answer.type === 'pageWanted') trackSent(purchase);
    return answer;
  },
  askStatus: (id) => askStatus(client, id),
  remember: (purchase, redirectionUrl) =>
    rememberPurchase(purchase, () => findUserId(client), redirectionUrl),
  forget: forgetPurchase,
});
