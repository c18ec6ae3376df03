import { useEffect, useEffectEvent } from 'react';

import { useAppFeatures } from '@/core/records';
import { useAsyncPurchaseProvider } from '@/data/purchase';
import { Loaded } from '@/shared/page';

import type { PurchasesTabKey } from '../tabs/purchasesTabs';
import { hasMoreCards } from './cardPages';
import { PurchasesList } from './PurchasesList';
import { getRows } from './purchaseRows';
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

  // A purchase that has ended may have brought a card, and a line that is back may bring any.
  const update = useEffectEvent(async () => {
    if (await refetchQuery()) giveUp();
  });
  useEffect(() => {
    if (!purchasesInProgress) void update();
  }, [purchasesInProgress, isOffline]);

  // A stored list without cards may be older than the first card.
  const isKnown = rows.length > 0 || isNewest;
  return (
    <Loaded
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
    </Loaded>
  );
}
