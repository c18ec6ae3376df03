import type { SchemaType } from '@/graphql/schemaTypes';

type Shop = SchemaType<'Shop'>;
type OfferWallShop = SchemaType<'OfferWallShop'>;

/** A shop's place on phones, smaller first; shops without one, or with 0, come last. */
export const getSafePriority = (shop: Shop | null | undefined): number =>
  (shop?.mobilePriority ?? shop?.priority) || Number.MAX_SAFE_INTEGER;

export const isPhysicalShop = (shop: Shop | null | undefined) =>
  shop?.conditionAttributes?.availableInShop;

/** By priority, or the shops of a search result in its order. */
export function sortShops<Entry extends OfferWallShop>(
  shops: readonly Entry[] | undefined,
  filteredShopId: readonly number[],
): readonly Entry[] {
  if (!shops) return [];
  if (filteredShopId.length === 0) {
    return [...shops].sort((a, b) => getSafePriority(a.shop) - getSafePriority(b.shop));
  }
  const byId = new Map(shops.map((entry) => [entry.shop?.id, entry]));
  return filteredShopId.flatMap((id) => byId.get(id) ?? []);
}
