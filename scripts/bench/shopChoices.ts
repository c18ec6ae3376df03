import { initialOfferWallHandlerInfos, SORT_FILTER } from '@/data/shops';
import {
  chooseShops,
  prepareOrders,
  type ShopChoice,
} from '@/screens/rootStack/offerWall/shops/displayedShops';

type Shops = NonNullable<ShopChoice['shops']>;

const RUNS = 21;

/** Median of several runs, in milliseconds. */
function time(work: () => void): number {
  const times = Array.from({ length: RUNS }, () => {
    const start = performance.now();
    work();
    return performance.now() - start;
  });
  return times.sort((a, b) => a - b)[RUNS >> 1] ?? NaN;
}

/** Times everything a user can do to the list, and preparing a new one. */
function measure(shops: Shops): Record<string, number> {
  const defaults = { ...initialOfferWallHandlerInfos, shops };
  const ids = shops.flatMap(({ shop }) => (shop?.id ? [shop.id] : []));
  const searchResult = ids.filter((id) => id % 3 > 0);
  const choices: Record<string, ShopChoice> = {
    'typing in the search': { ...defaults, filteredShopId: searchResult },
    'changing the filter': { ...defaults, utilizationFilter: { inStore: true, online: true } },
    'changing the sort order': { ...defaults, sortFilter: { sortBy: SORT_FILTER.SORTZA } },
    'changing the category': {
      ...defaults,
      categoryId: shops[0]?.shop?.shopCategories?.[0]?.id ?? 1,
    },
  };
  return {
    // Sort orders are cached per list, so only a new list shows their cost.
    'sorting a new catalogue': time(() => prepareOrders([...shops])),
    ...Object.fromEntries(
      Object.entries(choices).map(([name, choice]) => [name, time(() => chooseShops(choice))]),
    ),
  };
}

Object.assign(globalThis, { measure });
