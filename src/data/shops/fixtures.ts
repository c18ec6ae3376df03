import type { OfferWallShop } from './documents';

type Shop = OfferWallShop['shop'];

/** A catalogue entry for an ordinary shop that is in stock. */
export const makeOfferWallShop = (
  shop: Partial<Shop> = {},
  discountRatio: number | null = null,
): OfferWallShop => ({
  id: String(shop.id ?? 1),
  discountRatio,
  shop: {
    id: 1,
    name: 'Bakery',
    cardTypeWording: null,
    cardType: null,
    minPrice: null,
    maxPrice: null,
    pictureBlockMobileUrl: null,
    pictureOfferwallDesktopUrl: null,
    priority: null,
    mobilePriority: null,
    shopCategories: null,
    keywords: null,
    logoDescriptions: null,
    novelty: null,
    favorite: null,
    soldOutType: 'IN_STOCK',
    metaData: null,
    conditionAttributes: null,
    ...shop,
  },
});
