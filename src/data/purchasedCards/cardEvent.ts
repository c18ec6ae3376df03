import type { PurchasedCard } from './documents';

/** What analytics may receive of a card: no codes, no PIN, no address. */
export const toCardEvent = ({ id, type, price, shop, consumptionDate }: PurchasedCard) => ({
  id,
  type,
  price,
  consumptionDate,
  shop: { id: shop?.id, name: shop?.name },
});
