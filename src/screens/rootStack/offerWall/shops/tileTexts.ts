import { toPercent } from '@/data/shops';
import type { SchemaType } from '@/graphql/schemaTypes';

/** The discount on a shop's picture; the entry's own comes before the shop's least one. */
export function getBadgeLabel({ discountRatio, shop }: SchemaType<'OfferWallShop'>) {
  if (discountRatio && discountRatio > 0) return `- ${toPercent(discountRatio)}%`;
  const minDiscount = shop?.metaData?.noStock?.minDiscount;
  if (minDiscount && minDiscount > 0) return `MIN - ${minDiscount}%`;
  return null;
}

/** Why a shop cannot sell at the moment; null when it can. */
export function getStateKey(soldOutType: SchemaType<'SoldOutType'> | null | undefined) {
  if (soldOutType === 'IN_STOCK') return null;
  if (soldOutType === 'NO_STOCK') return 'offerWall.thumbnail.outOfStock';
  if (soldOutType === 'CLOSED') return 'offerWall.thumbnail.closed';
  return 'offerWall.thumbnail.unavailable';
}
