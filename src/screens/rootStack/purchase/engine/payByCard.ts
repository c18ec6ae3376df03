import type { ApolloClient } from '@apollo/client';

import { config } from '@/core/config';
import { fetchCached } from '@/core/gateway';
import { MUTATION_TIMEOUT } from '@/core/gateway/timeouts';
import { OpenIdConnectTools } from '@/core/session';
import { withTimeout } from '@/core/withTimeout';
import type { CreditCardData, Order } from '@/data/purchase';
import { GIFT_CONFIGURATION } from '@/data/purchase/documents';
import { purchaseHandlerInfosVar, setPurchaseInfos } from '@/data/purchase/purchaseHandlerInfos';
import { UpsellStatus } from '@/data/purchase/UpsellStatus';
import { tokenizeCard } from '@/platform/cardTokenizer';

import { abortAfterTimeout, TOKENIZATION_TIMEOUT } from './abortAfterTimeout';
import type { RequestResult } from './createPurchaseEngine';
import { toRequestResult } from './fetchOrderStatus';
import type { FailureStatus } from './purchase';
import { MAKE_PAYMENT_WITH_CARD, type PaymentRequest } from './purchaseDocuments';

type Gateway = Pick<ApolloClient, 'mutate' | 'query'>;

const refuse = (status: FailureStatus): RequestResult => ({ type: 'refused', status });

/**
 * Charges what the wallet does not cover to a bank card. A saved card is referenced by its id; a
 * new one is tokenized first.
 */
export async function payByCard(client: Gateway, order: Order): Promise<RequestResult> {
  const { creditCardData } = purchaseHandlerInfosVar();
  const { creditCardId, endowment, preferredScheme, purchaseRequest } = order;
  const common: PaymentRequest = {
    proposal: purchaseRequest,
    hostUrl: config.payment.hostUrl,
    returnPath: '/payment',
    preferredScheme,
    walletId: endowment.wallet.id,
  };
  if (!creditCardData || creditCardId !== undefined) {
    return sendPayment(client, { ...common, creditCardId, saveCreditCard: false });
  }
  const tools = OpenIdConnectTools.getInstance();
  const { session } = tools;
  const deadline = Date.now() + TOKENIZATION_TIMEOUT;
  try {
    const token = await withTimeout(tokenize(client, creditCardData), TOKENIZATION_TIMEOUT, null);
    // Timers pause while the phone sleeps: check the clock too, so as not to pay a stale order.
    if (!token || Date.now() > deadline) throw new Error('The tokenizer timed out.');
    if (!tools.isCurrent(session)) throw new Error('The user has signed out.');
    return await sendPayment(client, { ...common, token, saveCreditCard: creditCardData.saveCard });
  } catch (error) {
    console.error('The bank card was not tokenized: ', error);
    return refuse(UpsellStatus.FAILED_PAYMENT);
  }
}

async function tokenize(
  client: Gateway,
  { pan, expiryMonth, expiryYear, cvv }: CreditCardData,
): Promise<string> {
  try {
    const publicKey = (await fetchCached(client, GIFT_CONFIGURATION))?.giftConfiguration
      ?.checkoutPublicKey;
    if (!publicKey) throw new Error('The gateway returned no tokenizer key.');
    return await tokenizeCard(config.payment.tokenizerUrl, publicKey, {
      number: pan,
      expiryMonth,
      expiryYear,
      cvv,
    });
  } finally {
    // Don't keep the card number and CVV in memory, even if tokenizing failed.
    setPurchaseInfos({ creditCardData: undefined });
  }
}

async function sendPayment(client: Gateway, request: PaymentRequest): Promise<RequestResult> {
  const { data, error } = await abortAfterTimeout(MUTATION_TIMEOUT, (context) =>
    client.mutate({
      mutation: MAKE_PAYMENT_WITH_CARD,
      variables: { request },
      fetchPolicy: 'no-cache',
      // The response may contain both the bank's page and an error.
      errorPolicy: 'all',
      context,
    }),
  ).catch((failure: unknown) => ({ data: undefined, error: failure }));
  const { hostedPaymentUrl, paid } = data?.beneficiaryPayment ?? {};
  if (hostedPaymentUrl) return { type: 'confirmationRequired', redirectionUrl: hostedPaymentUrl };
  if (paid) return { type: 'paid' };
  const failure = UpsellStatus.FAILED_PAYMENT;
  if (!error) return { type: 'unclear', failure };
  console.error('The outcome of the payment is unclear: ', error);
  const result = await toRequestResult(client, request.proposal, error);
  return result.type === 'unclear' ? { ...result, failure } : result;
}
