import type { OfferWallBanner, OfferWallHandlerInfos } from '@/data/shops';

export type BannerChoice = Pick<
  OfferWallHandlerInfos,
  | 'banners'
  | 'shops'
  | 'categoryId'
  | 'subCategoryId'
  | 'filteredShopId'
  | 'utilizationFilter'
  | 'recommendationFilter'
>;

/** The selected category's shop banners, or all banners if it has none. Skips sold-out shops. */
function chooseByCategory({ banners = [], shops = [], categoryId, subCategoryId }: BannerChoice) {
  const isSelected = (id: number | null | undefined) =>
    !!id && (id === categoryId || id === subCategoryId);
  const categoryBanners = banners.filter(
    (banner) => banner.__typename === 'ShopBanner' && isSelected(banner.category?.id),
  );
  const isInStock = (shopId: number | null | undefined) =>
    shops.some(({ shop }) => shop.id === shopId && shop.soldOutType === 'IN_STOCK');
  return (categoryBanners.length > 0 ? categoryBanners : banners).filter(
    (banner) => banner.__typename !== 'ShopBanner' || isInStock(banner.shop?.id),
  );
}

/** The banners above the shops. None while users search or filter: they know what they want. */
export function chooseBanners(choice: BannerChoice): readonly OfferWallBanner[] {
  const filters = { ...choice.utilizationFilter, ...choice.recommendationFilter };
  const isFiltered = choice.filteredShopId.length > 0 || Object.values(filters).some(Boolean);
  return isFiltered ? [] : chooseByCategory(choice);
}
