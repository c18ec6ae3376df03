import type { OfferWallShop } from './documents';

type ShopFilter = {
  /** The record's part that holds it. A shop needs one of what is chosen in each. */
  group: 'recommendationFilter' | 'utilizationFilter';
  isMet: (entry: OfferWallShop) => boolean | null | undefined;
  /** The page of the filters' sheet on which it stands, and where. Its text has its name. */
  page: 'MAIN' | 'USAGE' | 'RECOMMENDATION';
  row: number;
  event: string;
};

/** What shops can be chosen by, in the order in which it is tracked. All else follows from this. */
export const shopFilters = {
  novelty: {
    group: 'recommendationFilter',
    isMet: ({ shop }) => shop.novelty,
    page: 'RECOMMENDATION',
    row: 2,
    event: 'filterNew',
  },
  favorite: {
    group: 'recommendationFilter',
    isMet: ({ shop }) => shop.favorite,
    page: 'RECOMMENDATION',
    row: 1,
    event: 'filterFavorite',
  },
  inStore: {
    group: 'utilizationFilter',
    isMet: ({ shop: { conditionAttributes: has } }) =>
      has?.availableInShop || has?.availableOnSmartPhone,
    page: 'MAIN',
    row: 2,
    event: 'filterAvailableInStore',
  },
  online: {
    group: 'utilizationFilter',
    isMet: ({ shop }) => shop.conditionAttributes?.availableOnInternet,
    page: 'MAIN',
    row: 1,
    event: 'filterAvailableOnInternet',
  },
  availableInstantly: {
    group: 'utilizationFilter',
    isMet: ({ shop }) => shop.conditionAttributes?.availableImmediately,
    page: 'USAGE',
    row: 2,
    event: 'filterAvailableNow',
  },
  allAmounts: {
    group: 'utilizationFilter',
    isMet: ({ shop }) => shop.conditionAttributes?.allAmounts,
    page: 'USAGE',
    row: 1,
    event: 'filterAvailableNearestEuro',
  },
  cumulativeOffer: {
    group: 'utilizationFilter',
    isMet: ({ shop }) => shop.conditionAttributes?.cumulativeWithPromotion,
    page: 'USAGE',
    row: 3,
    event: 'filterCumulativePromotions',
  },
} as const satisfies Record<string, ShopFilter>;

type Table = typeof shopFilters;
export type ShopFilterName = keyof Table;

/** Which filters of a group are on. */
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
