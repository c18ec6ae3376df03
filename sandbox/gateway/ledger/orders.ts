import type { Catalogue, Offer, Shop } from '../catalogue/catalogue.ts';
import { walletById, type Wallet } from '../catalogue/wallets.ts';
import { balanceOf, spendable, type Account, type Address } from './account.ts';
import { issueCard } from './issueCard.ts';
import { anyAmountCode, priceItems, sum, type Grant, type Item, type Price } from './pricing.ts';

type OrderStatus = 'FAILURE' | 'PENDING' | 'SUCCESS' | 'TIMEOUT';

export type Refusal = { code: number; message: string };

export type Payment = {
  id: string;
  orderId: string;
  cents: number;
  result: { hostedPaymentUrl: string | null; paid: boolean };
  /** Where the hosted payment page redirects when the user is done. */
  returnUrl: string;
};

export type Order = {
  id: string;
  personId: string;
  walletId: number;
  shopId: number;
  address: Address;
  price: Price | null;
  walletCents: number;
  cardCents: number;
  grant?: { id: string; tickets: number; cents: number };
  debits: { distributionId: number; cents: number }[];
  status: OrderStatus;
  error?: Refusal;
  placedAt: number;
  /** How long the shop takes to fulfil or refuse the order. */
  durationMs: number;
  /** When the order succeeds or fails; unset while the user has a payment to confirm. */
  settlesAt?: number;
  payment?: Payment;
};

/** Overrides by tests for the next order. */
type NextOrder = { fails?: boolean; durationMs?: number; code?: number };

export type Ledger = {
  now: () => number;
  catalogue: Catalogue;
  stocks: Map<string, number>;
  accounts: Map<string, Account>;
  orders: Map<string, Order>;
  nextOrders: NextOrder[];
  /** How long shops take by default to fulfil or refuse an order. */
  orderDurationMs: number;
  lastId: number;
  /** Single-use tokens that sign a user in to the ticket office. */
  ticketOfficeTokens: Set<string>;
};

export const refusals = {
  notFunded: { code: 17002, message: 'The employer’s account is not funded for this order.' },
  orderInProgress: { code: 17005, message: 'Another order is still in progress.' },
  unknownArticle: { code: 17010, message: 'The shop does not sell this article.' },
  outOfStock: { code: 17011, message: 'The article is out of stock.' },
  outOfBounds: { code: 17012, message: 'The amount is outside the shop’s bounds.' },
  shopClosed: { code: 17013, message: 'The shop does not sell at the moment.' },
  balanceTooLow: { code: 17014, message: 'The wallet does not cover the order.' },
  paymentRefused: { code: 17020, message: 'The bank refused the payment.' },
  shopFailed: { code: 17030, message: 'The shop could not fulfil the order.' },
} satisfies Record<string, Refusal>;

export type OrderRequest = {
  id: string;
  shopId: number;
  walletId: number;
  items: Item[];
  address: Address;
};

const paymentTimeLimit = 5 * 60_000;

export const findOffer = (ledger: Ledger, walletId: number, shopId: number): Offer | undefined =>
  ledger.catalogue.offersOf(walletId).find(({ shop }) => shop.id === shopId);

const grantFor = (ledger: Ledger, account: Account, walletId: number, shopId: number) =>
  account.grants.find(
    (grant) =>
      grant.walletId === walletId &&
      grant.shopIds.includes(shopId) &&
      !grant.isEmployerLimitReached &&
      (grant.endsAt === undefined || grant.endsAt > ledger.now()),
  );

export function priceFor(
  ledger: Ledger,
  account: Account,
  walletId: number,
  offer: Offer,
  items: Item[],
): Price {
  const grant = grantFor(ledger, account, walletId, offer.shop.id);
  return priceItems(offer.shop, items, offer.discountRatio ?? 0, grant);
}

/**
 * Idempotent: the same id returns the existing order. The wallet and the stock are debited at once,
 * and restored if the order fails.
 */
export function placeOrder(
  ledger: Ledger,
  account: Account,
  request: OrderRequest,
  payer: 'card' | 'wallet',
): Order {
  const existing = ledger.orders.get(request.id);
  if (existing) return existing;

  const order: Order = {
    id: request.id,
    personId: account.personId,
    walletId: request.walletId,
    shopId: request.shopId,
    address: request.address,
    price: null,
    walletCents: 0,
    cardCents: 0,
    debits: [],
    status: 'PENDING',
    placedAt: ledger.now(),
    durationMs: ledger.orderDurationMs,
  };
  ledger.orders.set(order.id, order);

  const wallet = walletById(request.walletId);
  const offer = findOffer(ledger, request.walletId, request.shopId);
  if (!wallet || !offer || !account.walletIds.includes(wallet.id)) {
    return refuseOrder(order, refusals.unknownArticle);
  }
  const refusal = findRefusal(ledger, order, offer.shop, request.items);
  if (refusal) return refuseOrder(order, refusal);

  const price = priceFor(ledger, account, wallet.id, offer, request.items);
  const balance = balanceOf(account, wallet.id, ledger.now()) ?? 0;
  order.price = price;
  order.walletCents = Math.min(balance, price.totalCents);
  order.cardCents = price.totalCents - order.walletCents;
  if (order.cardCents > 0 && (payer === 'wallet' || !wallet.acceptFunding)) {
    return refuseOrder(order, refusals.balanceTooLow);
  }
  debit(ledger, account, order, wallet, offer.shop);
  return order;
}

function findRefusal(ledger: Ledger, order: Order, shop: Shop, items: Item[]): Refusal | undefined {
  const isBusy = [...ledger.orders.values()].some(
    (other) => other !== order && other.personId === order.personId && other.status === 'PENDING',
  );
  if (isBusy) return refusals.orderInProgress;
  if (shop.soldOut !== 'IN_STOCK') return refusals.shopClosed;
  if (items.length === 0) return refusals.unknownArticle;

  const { articles, cardMaxCents, maxCents, minCents } = shop.terms;
  const total = sum(items.map(({ cents }) => cents));
  if (articles.length === 0) {
    if (items.some(({ code }) => code !== anyAmountCode(shop))) return refusals.unknownArticle;
    const isWithin = items.every(({ cents }) => cents >= minCents && cents <= cardMaxCents);
    return isWithin && total <= maxCents ? undefined : refusals.outOfBounds;
  }
  for (const { code, cents } of items) {
    const article = articles.find((article) => article.code === code);
    if (article?.cents !== cents) return refusals.unknownArticle;
    const ordered = items.filter((item) => item.code === code).length;
    if (ordered > (ledger.stocks.get(code) ?? 0)) return refusals.outOfStock;
  }
  return undefined;
}

function refuseOrder(order: Order, error: Refusal): Order {
  order.status = 'FAILURE';
  order.error = error;
  return order;
}

function debit(ledger: Ledger, account: Account, order: Order, wallet: Wallet, shop: Shop): void {
  let remaining = order.walletCents;
  for (const distribution of spendable(account, wallet.id, ledger.now())) {
    const cents = Math.min(remaining, distribution.leftCents);
    if (cents === 0) break;
    distribution.leftCents -= cents;
    order.debits.push({ distributionId: distribution.id, cents });
    remaining -= cents;
  }
  const items = order.price?.items ?? [];
  changeStock(ledger, items, -1);

  const grant = grantFor(ledger, account, wallet.id, shop.id);
  const grantedCents = order.price?.grantedCents ?? 0;
  if (grant && grantedCents > 0) {
    order.grant = { id: grant.id, tickets: items.length, cents: grantedCents };
    chargeGrant(grant, order.grant, 1);
  }
  scheduleSettlement(ledger, order, shop);
}

const changeStock = (ledger: Ledger, items: readonly Item[], by: 1 | -1) => {
  for (const { code } of items) {
    const stock = ledger.stocks.get(code);
    if (stock !== undefined) ledger.stocks.set(code, stock + by);
  }
};

const chargeGrant = (grant: Grant, used: { tickets: number; cents: number }, by: 1 | -1) => {
  grant.usedCount += by * used.tickets;
  grant.usedCents += by * used.cents;
};

function scheduleSettlement(ledger: Ledger, order: Order, shop: Shop): void {
  const overrides = ledger.nextOrders.shift() ?? {};
  order.durationMs = overrides.durationMs ?? shop.terms.order.durationMs ?? ledger.orderDurationMs;
  order.settlesAt = order.placedAt + order.durationMs;
  if (overrides.fails ?? shop.terms.order.fails) {
    order.error = { ...refusals.shopFailed, ...(overrides.code ? { code: overrides.code } : {}) };
  }
}

/** Restores the wallet, the grant and the stock after an order has failed. */
function refundOrder(ledger: Ledger, order: Order): void {
  const account = ledger.accounts.get(order.personId);
  if (!account) return;
  for (const { distributionId, cents } of order.debits) {
    const distribution = account.distributions.find(({ id }) => id === distributionId);
    if (distribution) distribution.leftCents += cents;
  }
  order.debits = [];
  changeStock(ledger, order.price?.items ?? [], 1);
  const grant = account.grants.find(({ id }) => id === order.grant?.id);
  if (grant && order.grant) chargeGrant(grant, order.grant, -1);
  order.grant = undefined;
}

export function failOrder(
  ledger: Ledger,
  order: Order,
  error: Refusal,
  status: OrderStatus = 'FAILURE',
) {
  if (order.status !== 'PENDING') return;
  order.status = status;
  order.error = error;
  refundOrder(ledger, order);
}

/** Completes or fails every order that is due. */
export function settleOrders(ledger: Ledger): void {
  const now = ledger.now();
  for (const order of ledger.orders.values()) {
    if (order.status !== 'PENDING') continue;
    if (order.settlesAt === undefined) {
      if (now - order.placedAt < paymentTimeLimit) continue;
      failOrder(ledger, order, refusals.paymentRefused, 'TIMEOUT');
    } else if (order.settlesAt <= now) {
      if (order.error) failOrder(ledger, order, order.error);
      else completeOrder(ledger, order);
    }
  }
}

function completeOrder(ledger: Ledger, order: Order): void {
  const account = ledger.accounts.get(order.personId);
  const shop = ledger.catalogue.shops.get(order.shopId);
  if (!account || !shop || !order.price) return;
  order.status = 'SUCCESS';
  account.savedCents += order.price.discountCents;

  let cardCents = order.cardCents;
  for (const item of order.price.items) {
    const paidByCardCents = Math.min(cardCents, item.cents - item.discountCents);
    cardCents -= paidByCardCents;
    ledger.lastId += 1;
    account.cards.push(
      issueCard({
        id: ledger.lastId,
        shop,
        item,
        orderId: order.id,
        walletId: order.walletId,
        paidByCardCents,
        boughtAt: order.settlesAt ?? order.placedAt,
        address: order.address,
      }),
    );
  }
}
