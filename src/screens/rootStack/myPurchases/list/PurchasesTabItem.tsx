import { useEffect, useEffectEvent } from 'react';

import { useAppFeatures } from '@/core/state';
import { useAsyncPurchaseProvider } from '@/data/purchase';
import { QueryBoundary } from '@/shared/page';

import type { PurchasesTabKey } from '../tabs/purchasesTabs';
import { hasMoreCards } from './cardPages';
import { getRows } from './purchaseRows';
import { PurchasesList } from './PurchasesList';
import { PurchasesScreenLoader } from './PurchasesScreenLoader';
import { useGetPurchasedCards } from './useGetPurchasedCards';
import { usePurchaseInProgressItems } from './usePurchaseInProgressItems';

/** One tab's list of cards, with its loading, empty and error states. */
export function PurchasesTabItem({ routeKey }: { routeKey: PurchasesTabKey }) {
  const { purchasesInProgress } = useAsyncPurchaseProvider();
  const { isOffline } = useAppFeatures().appFeatures;
  const { list, isUpToDate, error, loading, refetchQuery, apiFetchMore } =
    useGetPurchasedCards(routeKey);
  const { placeholders, removePlaceholders } = usePurchaseInProgressItems(list?.items);
  const rows = getRows(routeKey, list?.items ?? [], placeholders);

  // Refetch when a purchase ends, since it may have added a card, and when the connection changes.
  const refresh = useEffectEvent(async () => {
    if (await refetchQuery()) removePlaceholders();
  });
  useEffect(() => {
    if (!purchasesInProgress) void refresh();
  }, [purchasesInProgress, isOffline]);

  // An empty list from the cache may be older than the user's first card.
  const isReliable = rows.length > 0 || isUpToDate;
  return (
    <QueryBoundary
      query={{ data: isReliable ? list : undefined, loading, error, refetch: refetchQuery }}
      loader={<PurchasesScreenLoader />}
    >
      {(cards) => (
        <PurchasesList
          data={rows}
          routeKey={routeKey}
          hasMore={hasMoreCards(cards)}
          fetchMore={apiFetchMore}
          refetch={refetchQuery}
        />
      )}
    </QueryBoundary>
  );
}
