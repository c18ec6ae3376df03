import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useId, useLayoutEffect, useState } from 'react';

import { useTranslationApi } from '@/core/localization';
import { offerWallHandlerInfosVar, useOfferWallInfos } from '@/data/shops';
import type { Endowment } from '@/data/wallets';
import { useIsTrueFor } from '@/shared/hooks';

import { prepareOrders } from '../shops/displayedShops';
import { getInitialCategory, getShops, readCatalogue, type CategoryChoice } from './catalogueInfos';
import { acquireOfferWall, holdsCatalogueOf, releaseOfferWall } from './offerWallRecord';
import { useCatalogueRequest } from './useCatalogueRequest';
import { useGrantsRequest } from './useGrantsRequest';

/** After this, the shops are shown without their grants. */
const GRANTS_TIMEOUT = 3000;

/**
 * Loads a wallet's catalogue into the app-wide record. Offer walls can be stacked: the record
 * belongs to the one on top.
 */
export function useOfferWallCatalogue(
  endowment: Endowment | null | undefined,
  choice: CategoryChoice,
) {
  const screen = useId();
  const { offerWallInfos, setOfferWallInfos } = useOfferWallInfos();
  const [readyId, setReadyId] = useState<number>();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const isFocused = useIsFocused();
  const translate = useTranslationApi();

  const endowmentId = endowment?.id;
  const { catalogue, loading, error, hasFailed, refetch } = useCatalogueRequest(endowmentId);
  const { grants, loading: areGrantsLoading } = useGrantsRequest(endowment?.wallet.id, catalogue);
  const shops = catalogue && getShops(catalogue);
  const isStored = !!shops && offerWallInfos.shops === shops;

  const store = useEffectEvent(() => {
    // The screen that was on top may just have restored the record.
    if (!catalogue || !endowment || offerWallHandlerInfosVar().shops === shops) return;
    acquireOfferWall(screen);
    const infos = readCatalogue(catalogue, choice);
    prepareOrders(infos.shops);
    const title = translate(endowment.wallet.names)?.text ?? '';
    setOfferWallInfos({ title, endowment, ...infos });
  });

  // Before paint, so that another wallet's shops never flash on this screen.
  useLayoutEffect(() => {
    if (isFocused && shops && !isStored) store();
  }, [isFocused, shops, isStored]);

  useLayoutEffect(() => {
    if (isStored && grants) setOfferWallInfos({ grants });
  }, [isStored, grants, setOfferWallInfos]);

  // Before paint, too: the screen below gets its own record back.
  useLayoutEffect(() => () => releaseOfferWall(screen), [screen, endowmentId]);

  const selectInitialCategory = () =>
    setOfferWallInfos(getInitialCategory(offerWallHandlerInfosVar().categories, choice));

  // A deep link may select another category of the wallet that is already open.
  const followLink = useEffectEvent(() => {
    if (isStored) selectInitialCategory();
  });
  useLayoutEffect(() => followLink(), [choice]);

  async function refresh() {
    setIsRefreshing(true);
    await refetch();
    setIsRefreshing(false);
    if (holdsCatalogueOf(endowmentId)) selectInitialCategory();
  }

  // On first load, wait for the grants: they render above the shops and would shift the layout.
  const isAwaitingGrants = isStored && areGrantsLoading;
  const hasTimedOut = useIsTrueFor(isAwaitingGrants, GRANTS_TIMEOUT);
  if (isStored && (!isAwaitingGrants || hasTimedOut) && readyId !== endowmentId)
    setReadyId(endowmentId);
  const isReady = !!shops && readyId === endowmentId && holdsCatalogueOf(endowmentId);

  return { shops, isReady, isRefreshing, loading, error, hasFailed, refetch, refresh };
}
