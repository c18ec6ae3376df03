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

/** The cards of one tab, or why there are none. */
export function PurchasesTabItem({ routeKey }: { routeKey: PurchasesTabKey }) {
  const { purchasesInProgress } = useAsyncPurchaseProvider();
  const { isOffline } = useAppFeatures().appFeatures;
  const { list, isNewest, error, loading, refetchQuery, apiFetchMore } =
    useGetPurchasedCards(routeKey);
  const { placeholders, giveUp } = usePurchaseInProgressItems(list?.items);
  const rows = getRows(routeKey, list?.items ?? [], placeholders);

  // Refetch when a purchase ends, since it may have added a card, and when the connection changes.
  const update = useEffectEvent(async () => {
    if (await refetchQuery()) giveUp();
  });
  useEffect(() => {
    if (!purchasesInProgress) void update();
  }, [purchasesInProgress, isOffline]);

  // An empty list from the cache may be older than the user's first card.
  const isKnown = rows.length > 0 || isNewest;
  return (
    <QueryBoundary
      query={{ data: isKnown ? list : undefined, loading, error, refetch: refetchQuery }}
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
