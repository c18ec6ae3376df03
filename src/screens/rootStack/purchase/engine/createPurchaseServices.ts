import type { ApolloClient } from '@apollo/client';

import { track } from '@/core/analytics';
import { MUTATION_TIMEOUT } from '@/core/gateway/timeouts';
import type { Order } from '@/data/purchase';

import { abortAfterTimeout } from './abortAfterTimeout';
import type { PurchaseServices, RequestResult } from './createPurchaseEngine';
import { confirmRefusal, fetchOrderStatus, toRequestResult } from './fetchOrderStatus';
import { payByCard } from './payByCard';
import { getOrderId } from './purchase';
import { ASYNC_PURCHASE } from './purchaseDocuments';
import { removePurchase, savePurchase } from './purchaseRecord';

const trackSent = (purchase: Order) =>
  void track('AsyncPurchase', { cart_uuid: getOrderId(purchase) });

async function order(client: ApolloClient, purchase: Order): Promise<RequestResult> {
  void track('purchaseConfirmationByDotation');
  try {
    const { data } = await abortAfterTimeout(MUTATION_TIMEOUT, (context) =>
      client.mutate({
        mutation: ASYNC_PURCHASE,
        variables: { request: purchase.purchaseRequest },
        fetchPolicy: 'no-cache',
        context,
      }),
    );
    trackSent(purchase);
    const response = data?.proposalPurchase;
    if (response?.__typename === 'PurchaseResponse') return { type: 'accepted' };
    return await confirmRefusal(client, purchase.purchaseRequest, response?.code);
  } catch (error) {
    console.error('The order request failed: ', error);
    return toRequestResult(client, purchase.purchaseRequest, error);
  }
}

async function pay(client: ApolloClient, purchase: Order): Promise<RequestResult> {
  void track('checkoutStep2');
  const result = await payByCard(client, purchase);
  if (result.type === 'confirmationRequired') trackSent(purchase);
  return result;
}

/** Connects the purchase engine to the gateway and the phone's storage. */
export const createPurchaseServices = (client: ApolloClient): PurchaseServices => ({
  order: (purchase) => order(client, purchase),
  pay: (purchase) => pay(client, purchase),
  fetchOrderStatus: (id) => fetchOrderStatus(client, id),
  save: savePurchase,
  remove: removePurchase,
});
