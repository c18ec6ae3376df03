import type { OfferWall } from '@/data/shops';

import { readCatalogue, type CategoryChoice } from './catalogueInfos';

const category = (id: number) => ({ id, names: [], children: [], shopSuggestion: null });

function openCatalogue(shopCategories: number[], choice: CategoryChoice) {
  const catalogue: OfferWall = {
    id: 1,
    categories: [category(4), category(5)],
    categorySuggestions: [],
    shopSuggestions: [],
    banners: [],
    sortings: [],
    filteredShops: { items: [] },
  };
  const shop = { id: 1, name: 'Bakery', shopCategories: shopCategories.map((id) => ({ id })) };
  const items = [{ id: '1', discountRatio: null, shop }];
  const infos = readCatalogue(Object.assign(catalogue, { filteredShops: { items } }), choice);
  const { categories, categoryId, subCategoryId } = infos;
  return { categories: categories.map(({ id }) => id), categoryId, subCategoryId };
}

test.each<{ within: number[]; choice: CategoryChoice; expected: object }>([
  { within: [5], choice: {}, expected: { categories: [5], categoryId: 0 } },
  {
    within: [4, 5, 51],
    choice: { categoryId: '5', subCategoryId: '51' },
    expected: { categories: [4, 5], categoryId: 5, subCategoryId: 51 },
  },
  { within: [5], choice: { categoryId: '0' }, expected: { categories: [5], categoryId: 0 } },
  { within: [9], choice: { categoryId: '5' }, expected: { categories: [], categoryId: 0 } },
])('shops in $within, choice $choice', ({ within, choice, expected }) => {
  expect(openCatalogue(within, choice)).toEqual(expected);
});
