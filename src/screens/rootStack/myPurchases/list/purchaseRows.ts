import type { PurchaseRequest } from '@/data/purchase';
import type { PurchasedCard } from '@/data/purchasedCards';
import type { ShopDetail } from '@/data/shops';
import { CardType } from '@/graphql/schema';

import type { PurchasesTabKey } from '../tabs/purchasesTabs';

export type PurchaseRow = {
  key: string;
  card: PurchasedCard;
  /** Placeholder for a card whose purchase is still in progress. */
  isInProgress: boolean;
};

/** The part of a shop that rows need. The rest is loaded with the card itself. */
const toCardShop = (shop: ShopDetail): PurchasedCard['shop'] => ({
  ...shop,
  helpUrl: null,
  voucherMobileAppEnabled: null,
  conditionAttributes: null,
});

/** One row for each card of the purchase in progress. */
export const getPlaceholders = (
  request: PurchaseRequest,
  shop: ShopDetail | undefined,
): PurchaseRow[] =>
  (request.articles ?? []).map(({ amount }, index) => ({
    key: `${request.id}-${index}`,
    card: {
      id: request.id,
      price: amount,
      shop: shop && toCardShop(shop),
      type: shop?.cardType ?? CardType.Voucher,
    },
    isInProgress: true,
  }));

/** A tab's rows. The archive leaves out multi-shop cards, which users cannot archive. */
export function getRows(
  tabKey: PurchasesTabKey,
  cards: readonly (PurchasedCard | null)[],
  placeholders: readonly PurchaseRow[],
): PurchaseRow[] {
  const rows = cards
    .filter((card) => card !== null)
    .filter(({ type }) => tabKey !== 'tabArchive' || type !== CardType.Multi)
    .map((card) => ({ key: String(card.id), card, isInProgress: false }));
  return tabKey === 'tabActive' ? [...placeholders, ...rows] : rows;
}
