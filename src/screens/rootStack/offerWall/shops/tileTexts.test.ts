import { makeOfferWallShop } from '@/data/shops/fixtures';

import { getBadgeLabel, getStateKey } from './tileTexts';

test.each([
  { discountRatio: 0.05, minDiscount: null, label: '- 5%' },
  { discountRatio: 0.125, minDiscount: null, label: '- 13%' },
  { discountRatio: 0.145, minDiscount: null, label: '- 15%' },
  { discountRatio: 0.2, minDiscount: 5, label: '- 20%' },
  { discountRatio: 0, minDiscount: 10, label: 'MIN - 10%' },
  { discountRatio: null, minDiscount: 2.5, label: 'MIN - 2.5%' },
  { discountRatio: null, minDiscount: 0, label: null },
])('$discountRatio, minimum $minDiscount: $label', ({ discountRatio, minDiscount, label }) => {
  const metaData = { noStock: { minDiscount, extUrl: null }, identityRequired: null };
  expect(getBadgeLabel(makeOfferWallShop({ metaData }, discountRatio))).toBe(label);
});

test('a shop without a stock state is unavailable', () => {
  expect(getStateKey(null)).toBe('offerWall.thumbnail.unavailable');
  expect(getStateKey('IN_STOCK')).toBeNull();
});
