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

export const filtersOf = ({
  sortFilter,
  utilizationFilter,
  recommendationFilter,
}: Filters): Filters => ({ sortFilter, utilizationFilter, recommendationFilter });

export const isOn = (filters: Filters, name: ShopFilterName): boolean => {
  const flags: Partial<Record<ShopFilterName, boolean>> = filters[shopFilters[name].group];
  return Boolean(flags[name]);
};

export function toggle(filters: Filters, name: ShopFilterName): Filters {
  const { group } = shopFilters[name];
  return { ...filters, [group]: { ...filters[group], [name]: !isOn(filters, name) } };
}

/** The number of active filters. Any sort order but the default counts as one. */
export const countFilters = (filters: Filters): number =>
  Number(filters.sortFilter.sortBy !== SORT_FILTER.RELEVANCE) +
  shopFilterNames.filter((name) => isOn(filters, name)).length;

export const isSameChoice = (a: Filters, b: Filters) =>
  JSON.stringify(filtersOf(a)) === JSON.stringify(filtersOf(b));

/** Analytics events: one per active filter, whether it has changed or not. */
export const eventsOf = (filters: Filters): string[] =>
  shopFilterNames.filter((name) => isOn(filters, name)).map((name) => shopFilters[name].event);
