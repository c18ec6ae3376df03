import type { OfferWallShop } from './documents';
import type { ShopDetail } from './shopDetail';

type Shop = OfferWallShop['shop'];

/** Smaller values come first; shops without a priority, or with 0, come last. */
export const getSafePriority = ({ mobilePriority, priority }: Shop): number =>
  (mobilePriority ?? priority) || Number.MAX_SAFE_INTEGER;

export const isPhysicalShop = ({ conditionAttributes }: Pick<ShopDetail, 'conditionAttributes'>) =>
  conditionAttributes?.availableInShop;

/** Sorts by priority. With a search result, returns only its shops, in its order. */
export function sortShops(
  shops: readonly OfferWallShop[] | undefined,
  filteredShopId: readonly number[],
): readonly OfferWallShop[] {
  if (!shops) return [];
  if (filteredShopId.length === 0) {
    return [...shops].sort((a, b) => getSafePriority(a.shop) - getSafePriority(b.shop));
  }
  const byId = new Map(shops.map((entry) => [entry.shop.id, entry]));
  return filteredShopId.flatMap((id) => byId.get(id) ?? []);
}
