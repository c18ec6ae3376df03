import type { Account, BankingCard } from './account.ts';
import {
  failOrder,
  placeOrder,
  refusals,
  settleOrders,
  type Ledger,
  type Order,
  type OrderRequest,
  type Payment,
  type Refusal,
} from './orders.ts';

/** What the bank does with a payment. For `notFunded`, the employer's account is empty. */
type Behaviour = 'asksToConfirm' | 'notFunded' | 'pays' | 'refuses';

/** By the card's last four digits; all other cards pay. The README has the full card numbers. */
const testCards: Record<string, Behaviour> = {
  '3003': 'asksToConfirm',
  '4004': 'refuses',
  '5005': 'notFunded',
};

type CardPayment = {
  /** A saved card, or the token of a new one. */
  savedCardId?: number;
  token?: string;
  save: boolean;
  hostUrl: string;
  returnPath: string;
  payUrl: (paymentId: string) => string;
};

type PaymentResult = Payment['result'] & { paymentId: string };

/** The card pays what the wallet cannot. Idempotent: an existing order returns the same result. */
export function payByCard(
  ledger: Ledger,
  account: Account,
  request: OrderRequest,
  payment: CardPayment,
): PaymentResult | { refusal: Refusal } {
  const existing = ledger.orders.get(request.id);
  if (existing?.payment) return { ...existing.payment.result, paymentId: existing.payment.id };

  const card = findPayingCard(account, payment);
  const behaviour = card ? (testCards[card.last4] ?? 'pays') : 'refuses';
  if (behaviour === 'notFunded') return { refusal: refusals.notFunded };

  const order = placeOrder(ledger, account, request, 'card');
  if (order.error === refusals.orderInProgress) {
    ledger.orders.delete(order.id);
    return { refusal: order.error };
  }
  const paymentRecord: Payment = {
    id: `pay-${order.id}`,
    orderId: order.id,
    cents: order.cardCents,
    result: { hostedPaymentUrl: null, paid: false },
    returnUrl: `${payment.hostUrl}${payment.returnPath}`,
  };
  order.payment = paymentRecord;
  if (order.status === 'PENDING') paymentRecord.result = charge(ledger, order, behaviour, payment);
  if (card && payment.save && order.status !== 'FAILURE') saveCard(ledger, account, card);
  return { ...paymentRecord.result, paymentId: paymentRecord.id };
}

function charge(
  ledger: Ledger,
  order: Order,
  behaviour: Behaviour,
  { payUrl }: CardPayment,
): Payment['result'] {
  if (behaviour === 'refuses') {
    failOrder(ledger, order, refusals.paymentRefused);
    return { hostedPaymentUrl: null, paid: false };
  }
  if (behaviour === 'asksToConfirm') {
    order.settlesAt = undefined;
    return { hostedPaymentUrl: payUrl(`pay-${order.id}`), paid: false };
  }
  // The app treats `paid` as the end of the order, so the shop has to fulfil it at once.
  order.settlesAt = ledger.now();
  settleOrders(ledger);
  return { hostedPaymentUrl: null, paid: order.status === 'SUCCESS' };
}

type PayingCard = Omit<BankingCard, 'id'> & { id?: number };

function findPayingCard(account: Account, { savedCardId, token }: CardPayment) {
  if (savedCardId !== undefined) return account.bankingCards.find(({ id }) => id === savedCardId);
  return token ? parseToken(token) : undefined;
}

/** Tokens carry the card data that may be shown: `tok_<bin>_<last4>_<MM>_<YY>_…`. */
function parseToken(token: string): PayingCard | undefined {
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
  const isSaved = account.bankingCards.some(
    (other) => other.bin === card.bin && other.last4 === card.last4,
  );
  if (id !== undefined || isSaved) return;
  ledger.lastId += 1;
  account.bankingCards.push({ ...card, id: ledger.lastId });
}

export const findOrderByPayment = (ledger: Ledger, paymentId: string): Order | undefined =>
  [...ledger.orders.values()].find(({ payment }) => payment?.id === paymentId);

/** The user's answer on the hosted page; only the first one counts. */
export function answerPayment(ledger: Ledger, order: Order, isConfirmed: boolean): void {
  if (order.status !== 'PENDING' || order.settlesAt !== undefined) return;
  if (isConfirmed) order.settlesAt = ledger.now() + order.durationMs;
  else failOrder(ledger, order, refusals.paymentRefused);
}
