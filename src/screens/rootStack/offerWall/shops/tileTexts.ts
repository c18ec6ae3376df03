import { toPercent, type OfferWallShop } from '@/data/shops';

/** The wallet's discount takes precedence over the shop's minimum discount. */
export function getBadgeLabel({ discountRatio, shop }: OfferWallShop) {
  if (discountRatio && discountRatio > 0) return `- ${toPercent(discountRatio)}%`;
  const minDiscount = shop.metaData?.noStock?.minDiscount;
  if (minDiscount && minDiscount > 0) return `MIN - ${minDiscount}%`;
  return null;
}

/** Why a shop cannot sell at the moment; null when it can. */
export function getStateKey(soldOutType: OfferWallShop['shop']['soldOutType']) {
  if (soldOutType === 'IN_STOCK') return null;
  if (soldOutType === 'NO_STOCK') return 'offerWall.thumbnail.outOfStock';
  if (soldOutType === 'CLOSED') return 'offerWall.thumbnail.closed';
  return 'offerWall.thumbnail.unavailable';
}
