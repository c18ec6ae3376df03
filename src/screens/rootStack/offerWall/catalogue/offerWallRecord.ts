import {
  offerWallHandlerInfosVar,
  resetFilters,
  setOfferWallInfos,
  type OfferWallHandlerInfos,
} from '@/data/shops';

import { isSameId } from './catalogueInfos';

/** The screen that currently owns the record. */
let front: string | undefined;
/** Records saved for the screens below it in the stack, bottom first. */
let covered: readonly { screen: string; infos: OfferWallHandlerInfos }[] = [];

/** Whether the record holds the catalogue of this endowment. */
export const isOfferWallOf = (endowmentId: number | undefined) =>
  isSameId(endowmentId, offerWallHandlerInfosVar().endowment?.id ?? undefined);

/** Keeps one wallet's shops, filters and searches from leaking into the next. */
function clearOfferWall() {
  setOfferWallInfos({ shops: [], grants: undefined, endowment: undefined, filteredShopId: [] });
  resetFilters();
}

/** Hands the record to a screen. The previous owner's is saved until that screen is back on top. */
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
