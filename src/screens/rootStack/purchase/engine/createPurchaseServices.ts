import type { ApolloClient } from '@apollo/client';

import { track } from '@/core/analytics';
import { ProfileManager } from '@/core/config';
import { getDebugCode } from '@/core/gateway/errors';
import { CURRENT_USER } from '@/core/session';
import type { Order } from '@/data/purchase';
import { UpsellStatus } from '@/data/purchase/UpsellStatus';
import { CartStatus } from '@/graphql/schema';

import type { OrderStatus, PurchaseServices, RequestResult } from './createPurchaseEngine';
import { judgeRefusal } from './judgeRefusal';
import { limitRequest, LONGEST_REQUEST } from './limitRequest';
import { payByCard } from './payByCard';
import { idOf } from './purchase';
import { ASYNC_PURCHASE, PURCHASE_STATUS } from './purchaseDocuments';
import { forgetPurchase, rememberPurchase } from './purchaseRecord';

const LONGEST_QUESTION = 10_000;
/** By this error the mock gateway of end-to-end tests says that an order is done. */
const DONE_IN_TESTS = -99;

const trackSent = (purchase: Order) => void track('AsyncPurchase', { cart_uuid: idOf(purchase) });

async function order(client: ApolloClient, purchase: Order): Promise<RequestResult> {
  void track('purchaseConfirmationByDotation');
  try {
    const { data } = await limitRequest(LONGEST_REQUEST, (context) =>
      client.mutate({
        mutation: ASYNC_PURCHASE,
        variables: { request: purchase.purchaseRequest },
        fetchPolicy: 'no-cache',
        context,
      }),
    );
    trackSent(purchase);
    const answer = data?.proposalPurchase;
    if (answer?.__typename === 'PurchaseResponse') return { type: 'taken' };
    return await confirmRefusal(client, purchase, answer?.code);
  } catch (error) {
    console.error('The order got no answer: ', error);
    return confirmRefusal(client, purchase, getDebugCode(error));
  }
}

/**
 * A request that is sent again behind the app's back is refused too: the order that is "already in
 * progress" is then its own.
 */
async function confirmRefusal(
  client: ApolloClient,
  purchase: Order,
  code: unknown,
): Promise<RequestResult> {
  const status = judgeRefusal(code);
  if (!status) return { type: 'unclear' };
  const isOurs = ['done', 'pending'].includes(await askStatus(client, idOf(purchase)));
  return isOurs ? { type: 'taken' } : { type: 'refused', status };
}

async function pay(client: ApolloClient, purchase: Order): Promise<RequestResult> {
  void track('checkoutStep2');
  const result = await payByCard(client, purchase);
  if (result.type === 'pageWanted') trackSent(purchase);
  return result;
}

async function askStatus(client: ApolloClient, cartUuid: string): Promise<OrderStatus> {
  try {
    const { data } = await limitRequest(LONGEST_QUESTION, (context) =>
      client.query({
        query: PURCHASE_STATUS,
        variables: { cartUuid },
        fetchPolicy: 'no-cache',
        context,
      }),
    );
    const { status, error } = data?.purchaseStatus ?? {};
    const isDoneInTests = ProfileManager.PROFILE === 'e2e' && error?.code === DONE_IN_TESTS;
    if (status === CartStatus.Success || isDoneInTests) return 'done';
    const isOver = status === CartStatus.Failure || status === CartStatus.Timeout;
    if (error?.code || isOver) return judgeRefusal(error?.code) ?? UpsellStatus.FAILED;
    return status === CartStatus.Pending ? 'pending' : 'unknown';
  } catch (error) {
    console.warn('The gateway does not tell how the order stands: ', error);
    return 'silent';
  }
}

/** What a purchase needs of the gateway and the phone's store. */
export const createPurchaseServices = (client: ApolloClient): PurchaseServices => ({
  order: (purchase) => order(client, purchase),
  pay: (purchase) => pay(client, purchase),
  askStatus: (id) => askStatus(client, id),
  remember: (purchase, redirectionUrl) => {
    const userId = client.readQuery({ query: CURRENT_USER })?.authenticatedUser?.id;
    return rememberPurchase(purchase, userId, redirectionUrl);
  },
  forget: forgetPurchase,
});
