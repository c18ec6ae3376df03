import { offerWallHandlerInfosVar, resetFilters, setOfferWallInfos } from '@/data/shops';

import { isSameId } from './catalogueInfos';

/** Whether the record holds the catalogue of this endowment. */
export const isOfferWallOf = (endowmentId: number | undefined) =>
  isSameId(endowmentId, offerWallHandlerInfosVar().endowment?.id ?? undefined);

/** Nothing of one wallet, nor what was filtered and searched in it, may show in the next. */
export function clearOfferWall() {
  setOfferWallInfos({ shops: [], grants: undefined, endowment: undefined, filteredShopId: [] });
  resetFilters();
}
