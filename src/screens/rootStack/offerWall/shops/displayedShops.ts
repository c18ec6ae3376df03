import type {
  OfferWallHandlerInfos,
  RecommendationFilter,
  UtilizationFilterType,
} from '@/core/records';
import { SORT_FILTER } from '@/core/records';
import { sortShops } from '@/data/shops';
import type { SchemaType } from '@/graphql/schemaTypes';

type Entry = SchemaType<'OfferWallShop'>;
type Test = (entry: Entry) => boolean;
type Attributes = SchemaType<'ShopConditionAttributes'>;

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

const usages: readonly [keyof UtilizationFilterType, isMet: (shop: Attributes) => unknown][] = [
  ['inStore', (shop) => shop.availableInShop || shop.availableOnSmartPhone],
  ['online', (shop) => shop.availableOnInternet],
  ['allAmounts', (shop) => shop.allAmounts],
  ['availableInstantly', (shop) => shop.availableImmediately],
  ['cumulativeOffer', (shop) => shop.cumulativeWithPromotion],
];

type Orders = { byPriority: readonly Entry[]; fromAToZ: readonly Entry[] };

const preparedOrders = new WeakMap<readonly Entry[], Orders>();
const collator = new Intl.Collator();

/**
 * The orders in which a catalogue can be shown. Made once for each catalogue: with thousands of
 * shops, sorting takes longer than a frame, and filtering a sorted list does not.
 */
export function prepareOrders(shops: readonly Entry[]): Orders {
  const known = preparedOrders.get(shops);
  if (known) return known;
  const byPriority = sortShops(shops, []);
  const fromAToZ = sortByName(byPriority);
  const orders = { byPriority, fromAToZ };
  preparedOrders.set(shops, orders);
  return orders;
}

const sortByName = (entries: readonly Entry[]) =>
  [...entries].sort((a, b) => collator.compare(a.shop?.name ?? '', b.shop?.name ?? ''));

function orderShops({ shops = [], filteredShopId, sortFilter }: ShopChoice): readonly Entry[] {
  const { sortBy } = sortFilter;
  const isByName = sortBy === SORT_FILTER.SORTAZ || sortBy === SORT_FILTER.SORTZA;
  const isSearch = filteredShopId.length > 0;
  if (!isByName) {
    return isSearch ? sortShops(shops, filteredShopId) : prepareOrders(shops).byPriority;
  }
  const found = new Set(filteredShopId);
  const { fromAToZ } = prepareOrders(shops);
  const named = isSearch ? fromAToZ.filter(({ shop }) => found.has(shop?.id ?? 0)) : fromAToZ;
  return sortBy === SORT_FILTER.SORTZA ? [...named].reverse() : named;
}

function usageTest(filter: UtilizationFilterType): Test | null {
  const wanted = usages.filter(([name]) => filter[name]).map(([, isMet]) => isMet);
  if (wanted.length === 0) return null;
  return ({ shop }) => {
    const attributes = shop?.conditionAttributes;
    return !!attributes && wanted.some((isMet) => isMet(attributes));
  };
}

function recommendationTest({ novelty, favorite }: RecommendationFilter): Test | null {
  if (!novelty && !favorite) return null;
  return ({ shop }) => !!((novelty && shop?.novelty) || (favorite && shop?.favorite));
}

function categoryTest({ categoryId, subCategoryId, filteredShopId }: ShopChoice): Test | null {
  if (categoryId === 0 || filteredShopId.length > 0) return null;
  const wanted = subCategoryId ? [categoryId, subCategoryId] : [categoryId];
  return ({ shop }) =>
    wanted.every((id) => shop?.shopCategories?.some((category) => category.id === id));
}

/** The shops to show, in order: both groups of filters and the category have to agree. */
export function chooseShops(choice: ShopChoice): readonly Entry[] {
  const tests = [
    usageTest(choice.utilizationFilter),
    recommendationTest(choice.recommendationFilter),
    categoryTest(choice),
  ].filter((test) => test !== null);
  const ordered = orderShops(choice);
  if (tests.length === 0) return ordered;
  return ordered.filter((entry) => tests.every((test) => test(entry)));
}
