import { useOfferWallInfos } from '@/data/shops';

import { chooseShops } from './displayedShops';

/** The offer wall's record, with the shops that match its filters. */
export function useDisplayOfferWallShops() {
  const { offerWallInfos, setOfferWallInfos, resetFilters } = useOfferWallInfos();
  // Passed one by one for React Compiler: no other change of the record may filter thousands of
  // shops again.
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
