import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useId, useLayoutEffect, useState } from 'react';

import { useTranslationApi } from '@/core/localization';
import { offerWallHandlerInfosVar, useOfferWallInfos } from '@/data/shops';
import type { Endowment } from '@/data/wallets';
import { useHasLasted } from '@/shared/hooks';

import { prepareOrders } from '../shops/displayedShops';
import { getShops, openingCategory, readCatalogue, type CategoryChoice } from './catalogueInfos';
import { isOfferWallOf, leaveOfferWall, takeOfferWall } from './offerWallRecord';
import { useCatalogueRequest } from './useCatalogueRequest';
import { useGrantsRequest } from './useGrantsRequest';

/** Then the shops show without them. */
const LONGEST_WAIT_FOR_GRANTS = 3000;

/**
 * Loads a wallet's catalogue into the app-wide record. Offer walls can lie over each other; the
 * record holds the one in front.
 */
export function useOfferWallCatalogue(
  endowment: Endowment | null | undefined,
  choice: CategoryChoice,
) {
  const screen = useId();
  const { offerWallInfos, setOfferWallInfos } = useOfferWallInfos();
  const [readyWallet, setReadyWallet] = useState<number>();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const isFocused = useIsFocused();
  const translate = useTranslationApi();

  const walletId = endowment?.id;
  const { catalogue, loading, error, hasFailed, ask } = useCatalogueRequest(walletId);
  const { grants, loading: areGrantsLoading } = useGrantsRequest(endowment?.wallet.id, catalogue);
  const shops = catalogue && getShops(catalogue);
  const isStored = !!shops && offerWallInfos.shops === shops;

  const store = useEffectEvent(() => {
    // It may have been given back just now.
    if (!catalogue || !endowment || offerWallHandlerInfosVar().shops === shops) return;
    takeOfferWall(screen);
    const infos = readCatalogue(catalogue, choice);
    prepareOrders(infos.shops);
    const title = translate(endowment.wallet.names)?.text ?? '';
    setOfferWallInfos({ title, endowment, ...infos });
  });

  // Before the screen is drawn, so that no shop of another wallet is ever seen in this one.
  useLayoutEffect(() => {
    if (isFocused && shops && !isStored) store();
  }, [isFocused, shops, isStored]);

  useLayoutEffect(() => {
    if (isStored && grants) setOfferWallInfos({ grants });
  }, [isStored, grants, setOfferWallInfos]);

  // Before the screen beneath is seen.
  useLayoutEffect(() => () => leaveOfferWall(screen), [screen, walletId]);

  const openCategory = () =>
    setOfferWallInfos(openingCategory(offerWallHandlerInfosVar().categories, choice));

  // A link may lead to another category of the wallet that is open.
  const followLink = useEffectEvent(() => {
    if (isStored) openCategory();
  });
  useLayoutEffect(() => followLink(), [choice]);

  async function refresh() {
    setIsRefreshing(true);
    await ask();
    setIsRefreshing(false);
    if (isOfferWallOf(walletId)) openCategory();
  }

  // The first time the grants are waited for: they stand above the shops and would push them down.
  const isWaiting = isStored && areGrantsLoading;
  const hasWaited = useHasLasted(isWaiting, LONGEST_WAIT_FOR_GRANTS);
  if (isStored && (!isWaiting || hasWaited) && readyWallet !== walletId) setReadyWallet(walletId);
  const isReady = !!shops && readyWallet === walletId && isOfferWallOf(walletId);

  return { shops, isReady, isRefreshing, loading, error, hasFailed, ask, refresh };
}
