import type { OfferWallShop } from './documents';

type ShopFilter = {
  /**
   * The field of `OfferWallHandlerInfos` that holds the filter's flag. A shop has to match at least
   * one of the active filters in each group.
   */
  group: 'recommendationFilter' | 'utilizationFilter';
  matches: (entry: OfferWallShop) => boolean | null | undefined;
  /** Page and row in the filter sheet. The filter's name is also the key of its label. */
  page: 'MAIN' | 'USAGE' | 'RECOMMENDATION';
  row: number;
  /** For analytics. */
  event: string;
};

/** All shop filters, in the order in which they are tracked. The rest derives from this table. */
export const shopFilters = {
  novelty: {
    group: 'recommendationFilter',
    matches: ({ shop }) => shop.novelty,
    page: 'RECOMMENDATION',
    row: 2,
    event: 'filterNew',
  },
  favorite: {
    group: 'recommendationFilter',
    matches: ({ shop }) => shop.favorite,
    page: 'RECOMMENDATION',
    row: 1,
    event: 'filterFavorite',
  },
  inStore: {
    group: 'utilizationFilter',
    matches: ({ shop: { conditionAttributes: has } }) =>
      has?.availableInShop || has?.availableOnSmartPhone,
    page: 'MAIN',
    row: 2,
    event: 'filterAvailableInStore',
  },
  online: {
    group: 'utilizationFilter',
    matches: ({ shop }) => shop.conditionAttributes?.availableOnInternet,
    page: 'MAIN',
    row: 1,
    event: 'filterAvailableOnInternet',
  },
  availableInstantly: {
    group: 'utilizationFilter',
    matches: ({ shop }) => shop.conditionAttributes?.availableImmediately,
    page: 'USAGE',
    row: 2,
    event: 'filterAvailableNow',
  },
  allAmounts: {
    group: 'utilizationFilter',
    matches: ({ shop }) => shop.conditionAttributes?.allAmounts,
    page: 'USAGE',
    row: 1,
    event: 'filterAvailableNearestEuro',
  },
  cumulativeOffer: {
    group: 'utilizationFilter',
    matches: ({ shop }) => shop.conditionAttributes?.cumulativeWithPromotion,
    page: 'USAGE',
    row: 3,
    event: 'filterCumulativePromotions',
  },
} as const satisfies Record<string, ShopFilter>;

type Table = typeof shopFilters;
export type ShopFilterName = keyof Table;

export type ShopFlags<Group extends ShopFilter['group']> = {
  [Name in ShopFilterName as Table[Name]['group'] extends Group ? Name : never]?: boolean;
};

export const shopFilterNames = Object.keys(shopFilters) as ShopFilterName[];

export const noFlags = <Group extends ShopFilter['group']>(group: Group) =>
  Object.fromEntries(
    shopFilterNames
      .filter((name) => shopFilters[name].group === group)
      .map((name) => [name, false]),
  ) as ShopFlags<Group>;
