import { initialOfferWallHandlerInfos, SORT_FILTER, type OfferWallShop } from '@/data/shops';
import { makeOfferWallShop } from '@/data/shops/fixtures';

import { chooseShops, type ShopChoice } from './displayedShops';

type Shop = Partial<OfferWallShop['shop']>;
type Attributes = NonNullable<Shop['conditionAttributes']>;

const show = (shops: Shop[], choice: Partial<ShopChoice> = {}) =>
  chooseShops({
    ...initialOfferWallHandlerInfos,
    shops: shops.map((shop) => makeOfferWallShop(shop)),
    ...choice,
  }).map(({ shop }) => shop.name);

const named = (name: string, shop: Shop = {}): Shop => ({ id: name.charCodeAt(0), name, ...shop });
const attributes = (name: string, special: Partial<Attributes>): Shop => {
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
const within = (name: string, ...ids: number[]): Shop =>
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
  expect(show(shops)).toEqual(['first', 'second', 'third', 'none', 'zero', 'zero on phones']);
});

test.each<{ case: string; choice: Partial<ShopChoice>; shown: string[] }>([
  { case: 'search', choice: { filteredShopId: [f, 1, a] }, shown: ['f', 'a'] },
  { case: 'A to Z', choice: { sortFilter: { sortBy: SORTAZ } }, shown: ['a', 'b', 'é', 'f'] },
  { case: 'Z to A', choice: { sortFilter: { sortBy: SORTZA } }, shown: ['f', 'é', 'b', 'a'] },
  {
    case: 'search by name',
    choice: { filteredShopId: [f, b], sortFilter: { sortBy: SORTAZ } },
    shown: ['b', 'f'],
  },
])('order: $case', ({ choice, shown }) => {
  const shops = ['b', 'é', 'a', 'f'].map((name, index) => named(name, { priority: index + 1 }));
  expect(show(shops, choice)).toEqual(shown);
});

test.each<{ choice: Partial<ShopChoice>; shown: string[] }>([
  { choice: { utilizationFilter: { inStore: true } }, shown: ['counter', 'phone'] },
  {
    choice: { utilizationFilter: { inStore: true, online: true } },
    shown: ['counter', 'phone', 'web'],
  },
  { choice: { recommendationFilter: { novelty: true, favorite: true } }, shown: ['web', 'plain'] },
  {
    choice: { utilizationFilter: { online: true }, recommendationFilter: { favorite: true } },
    shown: ['web'],
  },
  { choice: { utilizationFilter: { cumulativeOffer: true } }, shown: [] },
])('filter $choice', ({ choice, shown }) => {
  const shops = [
    attributes('counter', { availableInShop: true }),
    attributes('phone', { availableOnSmartPhone: true }),
    { ...attributes('web', { availableOnInternet: true }), favorite: true },
    named('plain', { novelty: true }),
  ];
  expect(show(shops, choice)).toEqual(shown);
});

test.each<{ choice: Partial<ShopChoice>; shown: string[] }>([
  { choice: { categoryId: 4 }, shown: ['a', 'b'] },
  { choice: { categoryId: 4, subCategoryId: 9 }, shown: ['b'] },
  { choice: { categoryId: 4, subCategoryId: 0 }, shown: ['a', 'b'] },
  { choice: { categoryId: 4, filteredShopId: [c] }, shown: ['c'] },
])('category $choice', ({ choice, shown }) => {
  expect(show([within('a', 4), within('b', 4, 9), within('c', 9)], choice)).toEqual(shown);
});
