import {
  offerWallHandlerInfosVar,
  resetFilters,
  setOfferWallInfos,
  type OfferWallHandlerInfos,
} from '@/data/shops';

import { isSameId } from './catalogueInfos';

/** The screen that currently owns the record. */
let owner: string | undefined;
/** Records saved for the screens below it in the stack, bottom first. */
let savedRecords: readonly { screen: string; infos: OfferWallHandlerInfos }[] = [];

/** Whether the record holds the catalogue of this endowment. */
export const holdsCatalogueOf = (endowmentId: number | undefined) =>
  isSameId(endowmentId, offerWallHandlerInfosVar().endowment?.id ?? undefined);

/** Keeps one wallet's shops, filters and searches from leaking into the next. */
function clearOfferWall() {
  setOfferWallInfos({ shops: [], grants: undefined, endowment: undefined, filteredShopId: [] });
  resetFilters();
}

/** Hands the record to a screen. The previous owner's is saved until that screen is back on top. */
export function acquireOfferWall(screen: string) {
  if (owner === screen) return;
  if (owner) savedRecords = [...savedRecords, { screen: owner, infos: offerWallHandlerInfosVar() }];
  owner = screen;
  clearOfferWall();
}

export function releaseOfferWall(screen: string) {
  savedRecords = savedRecords.filter((record) => record.screen !== screen);
  if (owner !== screen) return;
  clearOfferWall();
  const previous = savedRecords.at(-1);
  owner = previous?.screen;
  if (!previous) return;
  savedRecords = savedRecords.slice(0, -1);
  offerWallHandlerInfosVar(previous.infos);
}
