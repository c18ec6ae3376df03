import {
  shopFilterNames,
  shopFilters,
  SORT_FILTER,
  sortShops,
  type OfferWallHandlerInfos,
  type OfferWallShop,
  type ShopFilterName,
} from '@/data/shops';

type Predicate = (entry: OfferWallShop) => boolean;

export type ShopChoice = Pick<
  OfferWallHandlerInfos,
  | 'shops'
  | 'filteredShopId'
  | 'utilizationFilter'
  | 'recommendationFilter'
  | 'sortFilter'
  | 'categoryId'
  | 'subCategoryId'
>;

type Orders = { byPriority: readonly OfferWallShop[]; fromAToZ: readonly OfferWallShop[] };

const preparedOrders = new WeakMap<readonly OfferWallShop[], Orders>();
const collator = new Intl.Collator();

/**
 * The catalogue in each sort order, computed once per catalogue. With thousands of shops, sorting
 * takes longer than a frame; filtering a sorted list does not.
 */
export function prepareOrders(shops: readonly OfferWallShop[]): Orders {
  const cached = preparedOrders.get(shops);
  if (cached) return cached;
  const byPriority = sortShops(shops, []);
  const fromAToZ = sortByName(byPriority);
  const orders = { byPriority, fromAToZ };
  preparedOrders.set(shops, orders);
  return orders;
}

const sortByName = (entries: readonly OfferWallShop[]) =>
  [...entries].sort((a, b) => collator.compare(a.shop.name, b.shop.name));

function orderShops({
  shops = [],
  filteredShopId,
  sortFilter,
}: ShopChoice): readonly OfferWallShop[] {
  const { sortBy } = sortFilter;
  const isByName = sortBy === SORT_FILTER.SORTAZ || sortBy === SORT_FILTER.SORTZA;
  const isSearch = filteredShopId.length > 0;
  if (!isByName) {
    return isSearch ? sortShops(shops, filteredShopId) : prepareOrders(shops).byPriority;
  }
  const foundIds = new Set(filteredShopId);
  const { fromAToZ } = prepareOrders(shops);
  const matches = isSearch ? fromAToZ.filter(({ shop }) => foundIds.has(shop.id)) : fromAToZ;
  return sortBy === SORT_FILTER.SORTZA ? [...matches].reverse() : matches;
}

/** A shop has to match only one of the active flags. */
function createFlagTest(flags: Partial<Record<ShopFilterName, boolean>>): Predicate | null {
  const activeTests = shopFilterNames
    .filter((name) => flags[name])
    .map((name) => shopFilters[name].matches);
  if (activeTests.length === 0) return null;
  return (entry) => activeTests.some((matches) => matches(entry));
}

function createCategoryTest({
  categoryId,
  subCategoryId,
  filteredShopId,
}: ShopChoice): Predicate | null {
  if (categoryId === 0 || filteredShopId.length > 0) return null;
  const wantedIds = subCategoryId ? [categoryId, subCategoryId] : [categoryId];
  return ({ shop }) =>
    wantedIds.every((id) => shop.shopCategories?.some((category) => category.id === id));
}

/** The shops to show, in order. Each has to match both filter groups and the category. */
export function chooseShops(choice: ShopChoice): readonly OfferWallShop[] {
  const tests = [
    createFlagTest(choice.utilizationFilter),
    createFlagTest(choice.recommendationFilter),
    createCategoryTest(choice),
  ].filter((test) => test !== null);
  const ordered = orderShops(choice);
  if (tests.length === 0) return ordered;
  return ordered.filter((entry) => tests.every((test) => test(entry)));
}
