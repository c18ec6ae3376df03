import { initialOfferWallHandlerInfos } from '@/core/records';
import type { SchemaType } from '@/graphql/schemaTypes';

import { chooseBanners, type BannerChoice } from './chosenBanners';

const shopBanner = (shopId: number, categoryId: number): SchemaType<'Banner'> => ({
  __typename: 'ShopBanner',
  id: `shop ${shopId}`,
  shop: { id: shopId },
  category: { id: categoryId },
});

const banners: SchemaType<'Banner'>[] = [
  shopBanner(1, 4),
  { __typename: 'CategoryBanner', id: 'category', category: { id: 4 } },
  shopBanner(2, 9),
  shopBanner(3, 5),
  { __typename: 'AdBanner', id: 'ad' },
];
const shops = [
  { shop: { id: 1, soldOutType: 'IN_STOCK' as const } },
  { shop: { id: 2, soldOutType: 'IN_STOCK' as const } },
  { shop: { id: 3, soldOutType: 'NO_STOCK' as const } },
];

test.each<{ case: string; choice: Partial<BannerChoice>; shown: string[] }>([
  { case: 'no category', choice: {}, shown: ['shop 1', 'category', 'shop 2', 'ad'] },
  { case: 'a category', choice: { categoryId: 4 }, shown: ['shop 1'] },
  {
    case: 'a category with its sub-category',
    choice: { categoryId: 4, subCategoryId: 9 },
    shown: ['shop 1', 'shop 2'],
  },
  {
    case: 'a category without shop banners',
    choice: { categoryId: 7 },
    shown: ['shop 1', 'category', 'shop 2', 'ad'],
  },
  { case: 'a category that is sold out', choice: { categoryId: 5 }, shown: [] },
  { case: 'a search result', choice: { filteredShopId: [1] }, shown: [] },
  { case: 'a filter', choice: { recommendationFilter: { novelty: true } }, shown: [] },
])('$case', ({ choice, shown }) => {
  const chosen = chooseBanners({ ...initialOfferWallHandlerInfos, banners, shops, ...choice });
  expect(chosen.map(({ id }) => id)).toEqual(shown);
});
