import type { OfferWallHandlerInfos, OfferWall } from '@/data/shops';

/** As the route has them: a link gives texts. */
export type CategoryChoice = { categoryId?: string | number; subCategoryId?: string | number };

/** The category to open with; none where no category has a shop. */
export const openingCategory = (
  categories: OfferWallHandlerInfos['categories'],
  { categoryId, subCategoryId }: CategoryChoice,
) => ({
  categoryId: categories?.length ? Number(categoryId ?? 0) || 0 : 0,
  subCategoryId: Number(subCategoryId) || undefined,
});

const noShops: NonNullable<OfferWall['filteredShops']>['items'] = [];

export const getShops = ({ filteredShops }: OfferWall) => filteredShops?.items ?? noShops;

/** What the record takes from a catalogue: categories without shops are left out. */
export function readCatalogue(catalogue: OfferWall, choice: CategoryChoice) {
  const shops = getShops(catalogue);
  const used = new Set(shops.flatMap(({ shop }) => shop.shopCategories?.map(({ id }) => id) ?? []));
  const categories = catalogue.categories.filter(({ id }) => used.has(id));
  const { banners, shopSuggestions, categorySuggestions } = catalogue;
  return {
    shops,
    categories,
    banners,
    shopSuggestions,
    categorySuggestions,
    ...openingCategory(categories, choice),
  };
}

/** Ids come as numbers from the gateway and as texts from links. */
export const isSameId = (a: string | number | undefined, b: string | number | undefined) =>
  a !== undefined && String(a) === String(b);
