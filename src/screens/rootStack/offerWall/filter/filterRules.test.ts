import { initialOfferWallHandlerInfos as initial } from '@/data/shops';

import { areFiltersEqual, countFilters, getFilterEvents } from './filterRules';

const all = {
  sortFilter: { sortBy: 'sortAZ' },
  utilizationFilter: {
    inStore: true,
    online: true,
    allAmounts: true,
    availableInstantly: true,
    cumulativeOffer: true,
  },
  recommendationFilter: { favorite: true, novelty: true },
} as const;

test('counts every choice except the default order as a filter', () => {
  expect(countFilters(initial)).toBe(0);
  expect(countFilters({ ...initial, sortFilter: { sortBy: 'sortZA' } })).toBe(1);
  expect(countFilters(all)).toBe(8);
});

test('a reverted choice is not a change', () => {
  const changed = { ...initial.recommendationFilter, favorite: true };
  expect(areFiltersEqual(initial, { ...initial, recommendationFilter: changed })).toBe(false);
  const back = { ...changed, favorite: false };
  expect(areFiltersEqual(initial, { ...initial, recommendationFilter: back })).toBe(true);
});

test('tracks each applied flag, but not the order', () => {
  expect(getFilterEvents({ ...initial, sortFilter: { sortBy: 'sortAZ' } })).toEqual([]);
  expect(getFilterEvents(all)).toEqual([
    'filterNew',
    'filterFavorite',
    'filterAvailableInStore',
    'filterAvailableOnInternet',
    'filterAvailableNow',
    'filterAvailableNearestEuro',
    'filterCumulativePromotions',
  ]);
});
