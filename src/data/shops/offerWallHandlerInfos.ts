import { useReactiveVar } from '@apollo/client/react';

import { createUserVar } from '@/core/state';

import type { Endowment } from '../wallets';
import type {
  CompanyGrant,
  OfferWall,
  OfferWallBanner,
  OfferWallCategory,
  OfferWallShop,
} from './documents';
import { noFlags, type ShopFlags } from './shopFilters';

export const SORT_FILTER = {
  RELEVANCE: 'sortByRelevance',
  SORTAZ: 'sortAZ',
  SORTZA: 'sortZA',
} as const;
export type SORT_FILTER = (typeof SORT_FILTER)[keyof typeof SORT_FILTER];

export type SortFilterType = { sortBy: SORT_FILTER };

/** The catalogue of the open wallet, with the user's filters and search. */
export type OfferWallHandlerInfos = {
  title: string;
  grants?: readonly CompanyGrant[];
  endowment?: Endowment;
  categories?: readonly OfferWallCategory[];
  /** 0 means all categories. */
  categoryId: number;
  subCategoryId?: number;
  banners?: readonly OfferWallBanner[];
  utilizationFilter: ShopFlags<'utilizationFilter'>;
  shopSuggestions?: OfferWall['shopSuggestions'];
  categorySuggestions?: OfferWall['categorySuggestions'];
  recommendationFilter: ShopFlags<'recommendationFilter'>;
  isSearchModalVisible: boolean;
  searchKeyword?: string;
  filteredShopId: readonly number[];
  sortFilter: SortFilterType;
  shops?: readonly OfferWallShop[];
};

export const initialOfferWallHandlerInfos: OfferWallHandlerInfos = {
  title: '',
  grants: undefined,
  endowment: undefined,
  categories: undefined,
  categoryId: 0,
  subCategoryId: undefined,
  banners: undefined,
  utilizationFilter: noFlags('utilizationFilter'),
  shopSuggestions: undefined,
  categorySuggestions: undefined,
  recommendationFilter: noFlags('recommendationFilter'),
  isSearchModalVisible: false,
  searchKeyword: undefined,
  filteredShopId: [],
  sortFilter: { sortBy: SORT_FILTER.RELEVANCE },
};

export const offerWallHandlerInfosVar = createUserVar(initialOfferWallHandlerInfos);

/** Shallow merge: a filter record is replaced as a whole. */
export function setOfferWallInfos(changes: Partial<OfferWallHandlerInfos>) {
  offerWallHandlerInfosVar({ ...offerWallHandlerInfosVar(), ...changes });
}

/** Resets the filters and the sort order. A search result (`filteredShopId`) stays. */
export function resetFilters() {
  const { categoryId, subCategoryId, recommendationFilter, utilizationFilter, sortFilter } =
    initialOfferWallHandlerInfos;
  setOfferWallInfos({
    categoryId,
    searchKeyword: '',
    subCategoryId,
    recommendationFilter,
    utilizationFilter,
    sortFilter,
  });
}

export function useOfferWallInfos() {
  const offerWallInfos = useReactiveVar(offerWallHandlerInfosVar);
  return { offerWallInfos, setOfferWallInfos, resetFilters };
}
