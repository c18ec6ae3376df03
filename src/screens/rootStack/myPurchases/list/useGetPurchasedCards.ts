import { useApolloClient } from '@apollo/client/react';
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useCustomQuery } from '@/core/gateway';
import { useUserLanguage } from '@/core/localization';
import { getFirstPage, getLoadedPages, PAGE_SIZE, PURCHASED_CARDS } from '@/data/purchasedCards';
import type { RootStackParams } from '@/shared/routes';

import { getTabFilter, type PurchasesTabKey } from '../tabs/purchasesTabs';
import { countPages, getNextPage, hasMoreCards, type CardList } from './cardPages';
import { getRows } from './purchaseRows';

const noCards: CardList = {};

/** The cards of one tab. Refetches if the purchases screen is opened with `refetch: true`. */
export function useGetPurchasedCards(tabKey: PurchasesTabKey) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RootStackParams, 'MyPurchases'>>();
  const isFocused = useIsFocused();
  const [isUpToDate, setIsUpToDate] = useState(false);
  const filter = getTabFilter(tabKey);
  const variables = getFirstPage(filter, useUserLanguage());
  const { data, error, loading, refetch, fetchMore } = useCustomQuery(PURCHASED_CARDS, {
    variables,
    fetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const response = data?.authenticatedUser?.purchasedCards;
  // `null` means that the user has no cards; `undefined` that the list could not be read.
  const list = response === null ? noCards : response;

  const recordResult = (isLoaded: boolean) => {
    setIsUpToDate(isLoaded);
    return isLoaded;
  };

  /**
   * Reloads all pages loaded so far, so that no card disappears that still exists. Resolves to
   * whether it worked; the error is in the query's result.
   */
  const refetchQuery = () =>
    refetch({ request: getLoadedPages(client, filter).request }).then(
      ({ error: failure }) => recordResult(!failure),
      () => recordResult(false),
    );

  const readList = () =>
    client.readQuery({ query: PURCHASED_CARDS, variables })?.authenticatedUser?.purchasedCards ??
    noCards;

  const countRows = () => getRows(tabKey, readList().items ?? [], []).length;

  /** Loads pages until there are new rows: some only have listed cards, or none for this tab. */
  async function apiFetchMore() {
    const rows = countRows();
    try {
      for (let pages = countPages(readList()); pages > 0 && hasMoreCards(readList()); pages -= 1) {
        const pageIndex = getNextPage(readList());
        if (pageIndex === undefined) {
          await refetchQuery();
          return;
        }
        await fetchMore({ variables: { request: { pageIndex, pageSize: PAGE_SIZE } } });
        if (countRows() > rows) return;
      }
    } catch (failure) {
      console.warn(`More purchased cards could not be loaded: ${failure}`);
    }
  }

  const refetchOnce = useEffectEvent(() => {
    navigation.setParams({ refetch: false });
    void refetchQuery();
  });
  const isRefetchRequested = isFocused && params?.refetch === true;
  useEffect(() => {
    if (isRefetchRequested) refetchOnce();
  }, [isRefetchRequested]);

  return { list, isUpToDate, error, loading, refetchQuery, apiFetchMore };
}
