import type { Shop, Terms } from '../catalogue/catalogue.ts';
import { shareOf } from '../money.ts';

/** One card or e-ticket of an order, with its face value. */
export type Item = { code: string; cents: number };

export type Combination = { type: 'CEIL' | 'EQUAL' | 'FLOOR'; items: Item[] };

/** An employer's contribution to the e-tickets of some shops, up to its limits. */
export type Grant = {
  id: string;
  organizationId: string;
  walletId: number;
  shopIds: number[];
  endsAt?: number;
  /** One of these three sets the contribution per e-ticket. */
  ratio?: number;
  fundedCents?: number;
  userPaysCents?: number;
  limitCount?: number;
  usedCount: number;
  limitCents?: number;
  usedCents: number;
  /** The grant is used up for all employees, even if the user's own limit is not reached. */
  isEmployerLimitReached?: boolean;
};

export type Price = {
  items: (Item & { discountCents: number })[];
  discountRatio: number;
  faceCents: number;
  discountCents: number;
  grantedCents: number;
  feeCents: number;
  totalCents: number;
};

export const anyAmountCode = (shop: Shop) => `${shop.id}-any`;

type Stocks = ReadonlyMap<string, number>;

/** The cards that make up an amount, or the nearest amounts below and above it. */
export function combine(shop: Shop, cents: number, stocks: Stocks): Combination[] {
  const { terms } = shop;
  if (terms.articles.length === 0) {
    const items = splitAmount(terms, cents).map((part) => ({
      code: anyAmountCode(shop),
      cents: part,
    }));
    return [{ type: 'EQUAL', items }];
  }
  const sums = reachableSums(terms, stocks);
  const exact = sums.get(cents);
  if (exact) return [{ type: 'EQUAL', items: exact }];

  const reachable = [...sums.keys()].filter((sum) => sum > 0);
  const lower = reachable.filter((sum) => sum < cents);
  const higher = reachable.filter((sum) => sum > cents);
  return [
    ...(lower.length > 0
      ? [{ type: 'FLOOR' as const, items: sums.get(Math.max(...lower)) ?? [] }]
      : []),
    ...(higher.length > 0
      ? [{ type: 'CEIL' as const, items: sums.get(Math.min(...higher)) ?? [] }]
      : []),
  ];
}

/** Splits an amount into as few cards as possible, each within the limits of one card. */
function splitAmount({ minCents, cardMaxCents }: Terms, cents: number): number[] {
  const fullCards = Math.floor(cents / cardMaxCents);
  const rest = cents - fullCards * cardMaxCents;
  const cards = Array.from({ length: fullCards }, () => cardMaxCents);
  if (rest === 0) return cards;
  const missing = Math.max(0, minCents - rest);
  if (missing === 0 || fullCards === 0) return [...cards, rest];
  return [...cards.slice(1), cardMaxCents - missing, rest + missing];
}

/** Every total that the stock can make up within the shop's limit, with the fewest articles. */
function reachableSums({ articles, maxCents }: Terms, stocks: Stocks): Map<number, Item[]> {
  let sums = new Map<number, Item[]>([[0, []]]);
  for (const { code, cents } of articles) {
    const next = new Map(sums);
    for (const [sum, items] of sums) {
      const maxCount = Math.min(stocks.get(code) ?? 0, Math.floor((maxCents - sum) / cents));
      for (let count = 1; count <= maxCount; count += 1) {
        const total = sum + count * cents;
        const best = next.get(total);
        if (best && best.length <= items.length + count) continue;
        next.set(total, [...items, ...Array.from({ length: count }, () => ({ code, cents }))]);
      }
    }
    sums = next;
  }
  return sums;
}

/** What an order costs. The balance doesn't matter here: it only decides who pays. */
export function priceItems(
  shop: Shop,
  items: Item[],
  discountRatio: number,
  grant: Grant | undefined,
): Price {
  const priced = items.map((item) => ({
    ...item,
    discountCents: shareOf(item.cents, discountRatio),
  }));
  const faceCents = sum(priced.map(({ cents }) => cents));
  const discountCents = sum(priced.map((item) => item.discountCents));
  const grantedCents = grant
    ? getGrantedCents(
        grant,
        priced.map((item) => item.cents - item.discountCents),
      )
    : 0;
  const { fee } = shop.terms;
  const feeCents = fee && !fee.free ? fee.cents : 0;
  return {
    items: priced,
    discountRatio,
    faceCents,
    discountCents,
    grantedCents,
    feeCents,
    totalCents: faceCents - discountCents - grantedCents + feeCents,
  };
}

function getGrantedCents(grant: Grant, prices: number[]): number {
  const ticketsLeft = (grant.limitCount ?? Infinity) - grant.usedCount;
  const centsLeft = (grant.limitCents ?? Infinity) - grant.usedCents;
  const shares = prices.slice(0, Math.max(0, ticketsLeft)).map((price) => {
    if (grant.ratio !== undefined) return shareOf(price, grant.ratio);
    if (grant.userPaysCents !== undefined) return Math.max(0, price - grant.userPaysCents);
    return Math.min(price, grant.fundedCents ?? 0);
  });
  return Math.max(0, Math.min(sum(shares), centsLeft));
}

export const sum = (values: readonly number[]): number =>
  values.reduce((total, value) => total + value, 0);
