import { initialOfferWallHandlerInfos, SORT_FILTER, type OfferWallShop } from '@/data/shops';
import { makeOfferWallShop } from '@/data/shops/fixtures';

import { chooseShops, type ShopChoice } from './displayedShops';

type Shop = Partial<OfferWallShop['shop']>;
type Attributes = NonNullable<Shop['conditionAttributes']>;

const listNames = (shops: Shop[], choice: Partial<ShopChoice> = {}) =>
  chooseShops({
    ...initialOfferWallHandlerInfos,
    shops: shops.map((shop) => makeOfferWallShop(shop)),
    ...choice,
  }).map(({ shop }) => shop.name);

const named = (name: string, shop: Shop = {}): Shop => ({ id: name.charCodeAt(0), name, ...shop });
const withAttributes = (name: string, special: Partial<Attributes>): Shop => {
  const none = {
    allAmounts: null,
    availableImmediately: null,
    availableInShop: null,
    availableOnInternet: null,
    availableOnSmartPhone: null,
    cumulativeWithPromotion: null,
  };
  return named(name, { conditionAttributes: { ...none, ...special } });
};
const inCategories = (name: string, ...ids: number[]): Shop =>
  named(name, { shopCategories: ids.map((id) => ({ id })) });

const [a, b, c, f] = [97, 98, 99, 102];
const { SORTAZ, SORTZA } = SORT_FILTER;

test('shops with a priority come first, the others in the gateway’s order', () => {
  const shops = [
    named('third', { priority: 3 }),
    named('none'),
    named('first', { priority: 1 }),
    named('zero', { priority: 0 }),
    named('second', { mobilePriority: 2, priority: 9 }),
    named('zero on phones', { mobilePriority: 0, priority: 1 }),
  ];
  expect(listNames(shops)).toEqual(['first', 'second', 'third', 'none', 'zero', 'zero on phones']);
});

test.each<{ case: string; choice: Partial<ShopChoice>; expected: string[] }>([
  { case: 'search', choice: { filteredShopId: [f, 1, a] }, expected: ['f', 'a'] },
  { case: 'A to Z', choice: { sortFilter: { sortBy: SORTAZ } }, expected: ['a', 'b', 'é', 'f'] },
  { case: 'Z to A', choice: { sortFilter: { sortBy: SORTZA } }, expected: ['f', 'é', 'b', 'a'] },
  {
    case: 'search by name',
    choice: { filteredShopId: [f, b], sortFilter: { sortBy: SORTAZ } },
    expected: ['b', 'f'],
  },
])('order: $case', ({ choice, expected }) => {
  const shops = ['b', 'é', 'a', 'f'].map((name, index) => named(name, { priority: index + 1 }));
  expect(listNames(shops, choice)).toEqual(expected);
});

test.each<{ choice: Partial<ShopChoice>; expected: string[] }>([
  { choice: { utilizationFilter: { inStore: true } }, expected: ['counter', 'phone'] },
  {
    choice: { utilizationFilter: { inStore: true, online: true } },
    expected: ['counter', 'phone', 'web'],
  },
  {
    choice: { recommendationFilter: { novelty: true, favorite: true } },
    expected: ['web', 'plain'],
  },
  {
    choice: { utilizationFilter: { online: true }, recommendationFilter: { favorite: true } },
    expected: ['web'],
  },
  { choice: { utilizationFilter: { cumulativeOffer: true } }, expected: [] },
])('filter $choice', ({ choice, expected }) => {
  const shops = [
    withAttributes('counter', { availableInShop: true }),
    withAttributes('phone', { availableOnSmartPhone: true }),
    { ...withAttributes('web', { availableOnInternet: true }), favorite: true },
    named('plain', { novelty: true }),
  ];
  expect(listNames(shops, choice)).toEqual(expected);
});

test.each<{ choice: Partial<ShopChoice>; expected: string[] }>([
  { choice: { categoryId: 4 }, expected: ['a', 'b'] },
  { choice: { categoryId: 4, subCategoryId: 9 }, expected: ['b'] },
  { choice: { categoryId: 4, subCategoryId: 0 }, expected: ['a', 'b'] },
  { choice: { categoryId: 4, filteredShopId: [c] }, expected: ['c'] },
])('category $choice', ({ choice, expected }) => {
  expect(
    listNames([inCategories('a', 4), inCategories('b', 4, 9), inCategories('c', 9)], choice),
  ).toEqual(expected);
});
