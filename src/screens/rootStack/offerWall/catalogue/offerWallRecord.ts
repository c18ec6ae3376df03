import {
  offerWallHandlerInfosVar,
  resetFilters,
  setOfferWallInfos,
  type OfferWallHandlerInfos,
} from '@/data/shops';

import { isSameId } from './catalogueInfos';

/** The screen whose wallet the record holds. */
let front: string | undefined;
/** What the screens beneath it have had there, the lowest first. */
let covered: readonly { screen: string; infos: OfferWallHandlerInfos }[] = [];

/** Whether the record holds the catalogue of this endowment. */
export const isOfferWallOf = (endowmentId: number | undefined) =>
  isSameId(endowmentId, offerWallHandlerInfosVar().endowment?.id ?? undefined);

/** Nothing of one wallet, nor what was filtered and searched in it, may show in the next. */
function clearOfferWall() {
  setOfferWallInfos({ shops: [], grants: undefined, endowment: undefined, filteredShopId: [] });
  resetFilters();
}

/** Gives the record to a screen. What another has had there is kept until that one is back. */
export function takeOfferWall(screen: string) {
  if (front === screen) return;
  if (front) covered = [...covered, { screen: front, infos: offerWallHandlerInfosVar() }];
  front = screen;
  clearOfferWall();
}

export function leaveOfferWall(screen: string) {
  covered = covered.filter((one) => one.screen !== screen);
  if (front !== screen) return;
  clearOfferWall();
  const beneath = covered.at(-1);
  front = beneath?.screen;
  if (!beneath) return;
  covered = covered.slice(0, -1);
  offerWallHandlerInfosVar(beneath.infos);
}
