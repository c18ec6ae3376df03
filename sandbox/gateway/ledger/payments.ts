import type { Account, BankingCard } from './account.ts';
import {
  fail,
  placeOrder,
  refusals,
  settleOrders,
  type Ledger,
  type Order,
  type OrderRequest,
  type Payment,
  type Refusal,
} from './orders.ts';

/** How the bank of a test card behaves, by the card's last four digits. Any other card simply pays. */
export const testCards: Record<string, { number: string; behaviour: Behaviour }> = {
  '3003': { number: '4970 1000 0007 3003', behaviour: 'asks' },
  '4004': { number: '4970 1000 0004 4004', behaviour: 'refuses' },
  '5005': { number: '4970 1000 0000 5005', behaviour: 'notFunded' },
};

type Behaviour = 'asks' | 'notFunded' | 'pays' | 'refuses';

export type CardPayment = {
  /** A saved card, or the token of a new one. */
  savedCardId?: number;
  token?: string;
  save: boolean;
  hostUrl: string;
  returnPath: string;
  payUrl: (paymentId: string) => string;
};

export type PaymentAnswer = Payment['answer'] & { paymentId: string };

/** The card pays what the wallet cannot. Idempotent: a known order gets the same answer. */
export function payByCard(
  ledger: Ledger,
  account: Account,
  request: OrderRequest,
  payment: CardPayment,
): PaymentAnswer | { refusal: Refusal } {
  const known = ledger.orders.get(request.id);
  if (known?.payment) return { ...known.payment.answer, paymentId: known.payment.id };

  const card = findPayingCard(account, payment);
  const behaviour = card ? (testCards[card.last4]?.behaviour ?? 'pays') : 'refuses';
  if (behaviour === 'notFunded') return { refusal: refusals.notFunded };

  const order = placeOrder(ledger, account, request, 'card');
  if (order.error === refusals.orderInProgress) {
    ledger.orders.delete(order.id);
    return { refusal: order.error };
  }
  const record: Payment = {
    id: `pay-${order.id}`,
    orderId: order.id,
    cents: order.cardCents,
    answer: { hostedPaymentUrl: null, paid: false },
    returnUrl: `${payment.hostUrl}${payment.returnPath}`,
  };
  order.payment = record;
  if (order.status === 'PENDING') record.answer = charge(ledger, order, behaviour, payment);
  if (card && payment.save && order.status !== 'FAILURE') saveCard(ledger, account, card);
  return { ...record.answer, paymentId: record.id };
}

function charge(
  ledger: Ledger,
  order: Order,
  behaviour: Behaviour,
  { payUrl }: CardPayment,
): Payment['answer'] {
  if (behaviour === 'refuses') {
    fail(ledger, order, refusals.paymentRefused);
    return { hostedPaymentUrl: null, paid: false };
  }
  if (behaviour === 'asks') {
    order.answersAt = undefined;
    return { hostedPaymentUrl: payUrl(`pay-${order.id}`), paid: false };
  }
  // The app takes "paid" as the end of the order, so the shop answers at once.
  order.answersAt = ledger.now();
  settleOrders(ledger);
  return { hostedPaymentUrl: null, paid: order.status === 'SUCCESS' };
}

type PayingCard = Omit<BankingCard, 'id'> & { id?: number };

function findPayingCard(account: Account, { savedCardId, token }: CardPayment) {
  if (savedCardId !== undefined) return account.bankingCards.find(({ id }) => id === savedCardId);
  return token ? readToken(token) : undefined;
}

/** Tokens carry the card data that may be shown: `tok_<bin>_<last4>_<MM>_<YY>_…`. */
function readToken(token: string): PayingCard | undefined {
  const match = /^tok_(?:(\d{6,8})_)?(\d{4})_(?:(\d{1,2})_(\d{2,4})_)?/.exec(token);
  if (!match) return undefined;
  const [, bin = '49701000', last4 = '', month = '12', year = '30'] = match;
  return {
    bin,
    last4,
    brand: bin.startsWith('4') ? 'VISA' : 'MASTERCARD',
    expirationMonth: Number(month),
    expirationYear: (Number(year) % 100) + 2000,
  };
}

function saveCard(ledger: Ledger, account: Account, { id, ...card }: PayingCard): void {
  const isKnown = account.bankingCards.some(
    (other) => other.bin === card.bin && other.last4 === card.last4,
  );
  if (id !== undefined || isKnown) return;
  ledger.lastId += 1;
  account.bankingCards.push({ ...card, id: ledger.lastId });
}

export const findPayment = (ledger: Ledger, paymentId: string): Order | undefined =>
  [...ledger.orders.values()].find(({ payment }) => payment?.id === paymentId);

/** The user's answer on the hosted page; only the first one counts. */
export function answerPayment(ledger: Ledger, order: Order, isConfirmed: boolean): void {
  if (order.status !== 'PENDING' || order.answersAt !== undefined) return;
  if (isConfirmed) order.answersAt = ledger.now() + order.takes;
  else fail(ledger, order, refusals.paymentRefused);
}
