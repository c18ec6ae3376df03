import {
  SORT_FILTER,
  type OfferWallHandlerInfos,
  type RecommendationFilter,
  type UtilizationFilterType,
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

/** Choices that change what shows: the usual order is none. */
export const countFilters = (filters: Filters): number =>
  Number(filters.sortFilter.sortBy !== SORT_FILTER.RELEVANCE) +
  [filters.utilizationFilter, filters.recommendationFilter]
    .flatMap((flags) => Object.values(flags))
    .filter(Boolean).length;

export const isSameChoice = (a: Filters, b: Filters) =>
  JSON.stringify(filtersOf(a)) === JSON.stringify(filtersOf(b));

const events: [keyof RecommendationFilter | keyof UtilizationFilterType, event: string][] = [
  ['novelty', 'filterNew'],
  ['favorite', 'filterFavorite'],
  ['inStore', 'filterAvailableInStore'],
  ['online', 'filterAvailableOnInternet'],
  ['availableInstantly', 'filterAvailableNow'],
  ['allAmounts', 'filterAvailableNearestEuro'],
  ['cumulativeOffer', 'filterCumulativePromotions'],
];

/** One for each flag that is applied, changed or not. */
export function eventsOf({ utilizationFilter, recommendationFilter }: Filters): string[] {
  const flags: Record<string, boolean | undefined> = {
    ...utilizationFilter,
    ...recommendationFilter,
  };
  return events.filter(([flag]) => flags[flag]).map(([, event]) => event);
}
