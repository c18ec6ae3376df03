import type { PurchasedCard } from './documents';

/** A card as analytics may know it: without its codes, its PIN and where it is sent. */
export const toCardEvent = ({ id, type, price, shop, consumptionDate }: PurchasedCard) => ({
  id,
  type,
  price,
  consumptionDate,
  shop: { id: shop?.id, name: shop?.name },
});
