import { useEffect, useEffectEvent } from 'react';

import { useAppFeatures } from '@/core/records';
import { useAsyncPurchaseProvider } from '@/data/purchase';

import type { PurchasesTabKey } from '../tabs/purchasesTabs';
import { hasMoreCards } from './cardPages';
import { PurchasesList } from './PurchasesList';
import { PurchasesLoadFailure } from './PurchasesLoadFailure';
import { getRows } from './purchaseRows';
import { PurchasesScreenLoader } from './PurchasesScreenLoader';
import { useGetPurchasedCards } from './useGetPurchasedCards';
import { usePurchaseInProgressItems } from './usePurchaseInProgressItems';

/** The cards of one tab, or why there are none. */
export function PurchasesTabItem({ routeKey }: { routeKey: PurchasesTabKey }) {
  const { purchasesInProgress } = useAsyncPurchaseProvider();
  const { isOffline } = useAppFeatures().appFeatures;
  const { list, error, loading, refetchQuery, apiFetchMore } = useGetPurchasedCards(routeKey);
  const { placeholders, giveUp } = usePurchaseInProgressItems(list?.items);

  // A purchase that has ended may have brought a card, and a line that is back may bring any.
  const update = useEffectEvent(async () => {
    await refetchQuery();
    giveUp();
  });
  useEffect(() => {
    if (!purchasesInProgress && !isOffline) void update();
  }, [purchasesInProgress, isOffline]);

  if (!list && !loading) {
    return <PurchasesLoadFailure error={error} onRetry={() => void refetchQuery()} />;
  }
  if (!list) return <PurchasesScreenLoader />;
  return (
    <PurchasesList
      data={getRows(routeKey, list.items ?? [], placeholders)}
      routeKey={routeKey}
      hasMore={hasMoreCards(list)}
      fetchMore={apiFetchMore}
      refetch={refetchQuery}
    />
  );
}
