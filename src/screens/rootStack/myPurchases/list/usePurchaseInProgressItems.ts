import { useState } from 'react';

import { useCustomQuery } from '@/core/gateway';
import { useUserLanguage } from '@/core/localization';
import { UpsellStatus, useAsyncPurchaseProvider, type PurchaseRequest } from '@/data/purchase';
import { GET_SHOP_DETAIL } from '@/data/shops';

import { getPlaceholders, type PurchaseRow } from './purchaseRows';

const noRows: PurchaseRow[] = [];

/**
 * Placeholder rows for the purchase in progress. After it ends, they stay until the list of cards
 * changes, so that the list is never empty in between. Call `removePlaceholders` if no new card
 * will come.
 */
export function usePurchaseInProgressItems(cards: unknown) {
  const { purchasesInProgress, purchaseInProgressParams, status } = useAsyncPurchaseProvider();
  const current = purchasesInProgress ? purchaseInProgressParams?.purchaseRequest : undefined;
  const [lastPurchase, setLastPurchase] = useState<{ request?: PurchaseRequest; cards?: unknown }>(
    {},
  );
  if (current && (lastPurchase.request !== current || lastPurchase.cards !== cards)) {
    setLastPurchase({ request: current, cards });
  }

  const hasFailed = status !== UpsellStatus.SUCCESS && status !== UpsellStatus.CONFIRM;
  const isCardPending = lastPurchase.cards === cards && !hasFailed;
  const request = current ?? (isCardPending ? lastPurchase.request : undefined);
  const { data } = useCustomQuery(GET_SHOP_DETAIL, {
    variables: { shopIds: [Number(request?.shopId)], language: useUserLanguage() },
    skip: !request,
    fetchPolicy: 'cache-first',
  });
  return {
    placeholders: request ? getPlaceholders(request, data?.shops?.[0] ?? undefined) : noRows,
    removePlaceholders: () => setLastPurchase({}),
  };
}
