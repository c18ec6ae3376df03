import { initialOfferWallHandlerInfos as initial } from '@/data/shops';

import { countFilters, eventsOf, isSameChoice } from './filterRules';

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

test('the usual order counts as no filter, every other choice as one', () => {
  expect(countFilters(initial)).toBe(0);
  expect(countFilters({ ...initial, sortFilter: { sortBy: 'sortZA' } })).toBe(1);
  expect(countFilters(all)).toBe(8);
});

test('a choice that was taken back is no change', () => {
  const changed = { ...initial.recommendationFilter, favorite: true };
  expect(isSameChoice(initial, { ...initial, recommendationFilter: changed })).toBe(false);
  const back = { ...changed, favorite: false };
  expect(isSameChoice(initial, { ...initial, recommendationFilter: back })).toBe(true);
});

test('each applied flag is told, the order is not', () => {
  expect(eventsOf({ ...initial, sortFilter: { sortBy: 'sortAZ' } })).toEqual([]);
  expect(eventsOf(all)).toEqual([
    'filterNew',
    'filterFavorite',
    'filterAvailableInStore',
    'filterAvailableOnInternet',
    'filterAvailableNow',
    'filterAvailableNearestEuro',
    'filterCumulativePromotions',
  ]);
});
