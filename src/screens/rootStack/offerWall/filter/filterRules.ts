import {
  shopFilterNames,
  shopFilters,
  SORT_FILTER,
  type OfferWallHandlerInfos,
  type ShopFilterName,
} from '@/data/shops';

export type Filters = Pick<
  OfferWallHandlerInfos,
  'sortFilter' | 'utilizationFilter' | 'recommendationFilter'
>;

export const pickFilters = ({
  sortFilter,
  utilizationFilter,
  recommendationFilter,
}: Filters): Filters => ({ sortFilter, utilizationFilter, recommendationFilter });

export const isFilterActive = (filters: Filters, name: ShopFilterName): boolean => {
  const flags: Partial<Record<ShopFilterName, boolean>> = filters[shopFilters[name].group];
  return Boolean(flags[name]);
};

export function toggleFilter(filters: Filters, name: ShopFilterName): Filters {
  const { group } = shopFilters[name];
  return { ...filters, [group]: { ...filters[group], [name]: !isFilterActive(filters, name) } };
}

/** The number of active filters. Any sort order but the default counts as one. */
export const countFilters = (filters: Filters): number =>
  Number(filters.sortFilter.sortBy !== SORT_FILTER.RELEVANCE) +
  shopFilterNames.filter((name) => isFilterActive(filters, name)).length;

export const areFiltersEqual = (a: Filters, b: Filters) =>
  JSON.stringify(pickFilters(a)) === JSON.stringify(pickFilters(b));

/** Analytics events: one per active filter, whether it has changed or not. */
export const getFilterEvents = (filters: Filters): string[] =>
  shopFilterNames
    .filter((name) => isFilterActive(filters, name))
    .map((name) => shopFilters[name].event);
