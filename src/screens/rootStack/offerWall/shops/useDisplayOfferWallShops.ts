import { useOfferWallInfos } from '@/data/shops';

import { chooseShops } from './displayedShops';

/** The offer wall's record with the shops that it leaves to show. */
export function useDisplayOfferWallShops() {
  const { offerWallInfos, setOfferWallInfos, resetFilters } = useOfferWallInfos();
  // One by one, so that a change of anything else does not choose thousands of shops anew.
  const {
    shops,
    filteredShopId,
    utilizationFilter,
    recommendationFilter,
    sortFilter,
    categoryId,
    subCategoryId,
  } = offerWallInfos;
  const filteredShops = chooseShops({
    shops,
    filteredShopId,
    utilizationFilter,
    recommendationFilter,
    sortFilter,
    categoryId,
    subCategoryId,
  });
  return { ...offerWallInfos, setOfferWallInfos, resetFilters, filteredShops };
}
