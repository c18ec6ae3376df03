import type { Catalogue, Shop } from '../catalogue/catalogue.ts';
import { walletById } from '../catalogue/wallets.ts';
import { spendable, type Account, type Address, type Distribution } from '../ledger/account.ts';
import { issueCard } from '../ledger/issueCard.ts';
import { anyAmountCode } from '../ledger/pricing.ts';
import { shareOf } from '../money.ts';
import { endOfDay, inDays } from '../time.ts';

export type Purchase = {
  shop: string;
  euros: number;
  walletId: number;
  daysAgo: number;
  archived?: boolean;
  /** Only for multi-shop cards. */
  card?: { activated?: boolean; opposed?: boolean; cancelled?: boolean; spent?: number };
};

export type Received = {
  walletId: number;
  euros: number;
  daysAgo: number;
  /** Days until it expires; negative once it has. */
  endsIn?: number;
  cancelled?: boolean;
  from: Distribution['from'];
};

/** One id sequence for the whole sandbox, so no id occurs twice. */
export type Ids = { lastId: number };

const nextId = (ids: Ids) => (ids.lastId += 1);

export const receive = (now: number, ids: Ids, received: Received): Distribution => ({
  id: nextId(ids),
  walletId: received.walletId,
  cents: received.euros * 100,
  leftCents: received.euros * 100,
  createdAt: inDays(now, -received.daysAgo),
  endsAt: received.endsIn === undefined ? undefined : endOfDay(now, received.endsIn),
  cancelledAt: received.cancelled ? inDays(now, 1 - received.daysAgo) : undefined,
  from: received.from,
});

/** Replays a past purchase, so that today's balances match the purchase history. */
export function buy(
  now: number,
  ids: Ids,
  catalogue: Catalogue,
  account: Account,
  purchase: Purchase,
): void {
  const offers = catalogue.offersOf(purchase.walletId);
  const offer = offers.find(({ shop }) => shop.name === purchase.shop);
  if (!offer) throw new Error(`Wallet ${purchase.walletId} does not offer ${purchase.shop}.`);
  const { discountRatio, shop } = offer;
  const boughtAt = inDays(now, -purchase.daysAgo) - 1_000 * 60 * (purchase.daysAgo % 50);
  const cents = Math.round(purchase.euros * 100);
  const discountCents = shareOf(cents, discountRatio ?? 0);

  // A cancelled card has been paid back.
  let remaining = purchase.card?.cancelled ? 0 : cents - discountCents;
  for (const distribution of spendable(account, purchase.walletId, boughtAt)) {
    if (distribution.createdAt > boughtAt) continue;
    const paid = Math.min(remaining, distribution.leftCents);
    distribution.leftCents -= paid;
    remaining -= paid;
  }
  if (remaining > 0 && !walletById(purchase.walletId)?.acceptFunding) {
    throw new Error(
      `${account.personId} cannot afford ${purchase.shop}: ${remaining} cents missing.`,
    );
  }
  account.savedCents += discountCents;
  const id = nextId(ids);
  const card = issueCard({
    id,
    shop,
    item: { code: codeFor(shop, cents), cents },
    orderId: `order-${id}`,
    walletId: purchase.walletId,
    paidByCardCents: remaining,
    boughtAt,
    address: addressOf(account),
  });
  card.archived = purchase.archived ?? false;
  if (card.multiShop && purchase.card) {
    const { activated, opposed, cancelled, spent = 0 } = purchase.card;
    const multiShop = card.multiShop;
    if (cancelled) card.cancelledAt = inDays(boughtAt, 1);
    if (activated) {
      multiShop.activatedAt = inDays(multiShop.shipsAt, 4);
      multiShop.balanceCents -= spent * 100;
      multiShop.transactions = createTransactions(spent * 100, multiShop.activatedAt);
    }
    if (opposed) multiShop.opposedAt = inDays(multiShop.shipsAt, 6);
  }
  account.cards.push(card);
}

const codeFor = (shop: Shop, cents: number) =>
  shop.terms.articles.find((article) => article.cents === cents)?.code ?? anyAmountCode(shop);

const createTransactions = (cents: number, since: number) => {
  const first = Math.round(cents * 0.6);
  return [
    {
      label: 'Page Papaye',
      cents: cents - first,
      at: inDays(since, 9),
      merchantId: 'merchant-150',
    },
    { label: 'Casa Coton', cents: first, at: inDays(since, 2), merchantId: 'merchant-135' },
  ].filter((transaction) => transaction.cents > 0);
};

const addressOf = ({ address }: Account): Address => address ?? {};
