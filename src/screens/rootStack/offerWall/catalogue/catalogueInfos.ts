import type { OfferWallHandlerInfos, OfferWall } from '@/data/shops';

/** From the route's params, which are strings in deep links. */
export type CategoryChoice = { categoryId?: string | number; subCategoryId?: string | number };

/** The initial selection. Falls back to 0 (all categories) if none has any shops. */
export const getInitialCategory = (
  categories: OfferWallHandlerInfos['categories'],
  { categoryId, subCategoryId }: CategoryChoice,
) => ({
  categoryId: categories?.length ? Number(categoryId ?? 0) || 0 : 0,
  subCategoryId: Number(subCategoryId) || undefined,
});

const noShops: NonNullable<OfferWall['filteredShops']>['items'] = [];

export const getShops = ({ filteredShops }: OfferWall) => filteredShops?.items ?? noShops;

/** The catalogue as stored in the app-wide record, without categories that have no shops. */
export function readCatalogue(catalogue: OfferWall, choice: CategoryChoice) {
  const shops = getShops(catalogue);
  const usedIds = new Set(
    shops.flatMap(({ shop }) => shop.shopCategories?.map(({ id }) => id) ?? []),
  );
  const categories = catalogue.categories.filter(({ id }) => usedIds.has(id));
  const { banners, shopSuggestions, categorySuggestions } = catalogue;
  return {
    shops,
    categories,
    banners,
    shopSuggestions,
    categorySuggestions,
    ...getInitialCategory(categories, choice),
  };
}

/** The gateway sends ids as numbers, deep links as strings. */
export const isSameId = (a: string | number | undefined, b: string | number | undefined) =>
  a !== undefined && String(a) === String(b);
