import { initialOfferWallHandlerInfos, type OfferWallBanner } from '@/data/shops';
import { makeOfferWallShop } from '@/data/shops/fixtures';

import { chooseBanners, type BannerChoice } from './chosenBanners';

const picture = { imageUrl: '', order: 1 };

const shopBanner = (shopId: number, categoryId: number): OfferWallBanner => ({
  __typename: 'ShopBanner',
  id: `shop ${shopId}`,
  ...picture,
  shop: { id: shopId },
  category: { id: categoryId },
});

const banners: OfferWallBanner[] = [
  shopBanner(1, 4),
  {
    __typename: 'CategoryBanner',
    id: 'category',
    ...picture,
    category: { id: 4, children: [] },
  },
  shopBanner(2, 9),
  shopBanner(3, 5),
  { __typename: 'AdBanner', id: 'ad', ...picture },
];
const shops = [
  makeOfferWallShop({ id: 1 }),
  makeOfferWallShop({ id: 2 }),
  makeOfferWallShop({ id: 3, soldOutType: 'NO_STOCK' }),
];

test.each<{ case: string; choice: Partial<BannerChoice>; expected: string[] }>([
  { case: 'no category', choice: {}, expected: ['shop 1', 'category', 'shop 2', 'ad'] },
  { case: 'a category', choice: { categoryId: 4 }, expected: ['shop 1'] },
  {
    case: 'a category with its sub-category',
    choice: { categoryId: 4, subCategoryId: 9 },
    expected: ['shop 1', 'shop 2'],
  },
  {
    case: 'a category without shop banners',
    choice: { categoryId: 7 },
    expected: ['shop 1', 'category', 'shop 2', 'ad'],
  },
  { case: 'a sold-out category', choice: { categoryId: 5 }, expected: [] },
  { case: 'a search result', choice: { filteredShopId: [1] }, expected: [] },
  { case: 'a filter', choice: { recommendationFilter: { novelty: true } }, expected: [] },
])('$case', ({ choice, expected }) => {
  const result = chooseBanners({ ...initialOfferWallHandlerInfos, banners, shops, ...choice });
  expect(result.map(({ id }) => id)).toEqual(expected);
});
