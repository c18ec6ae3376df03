import { useState } from 'react';

import { useCustomQuery } from '@/core/gateway';
import type { PurchaseRequest } from '@/data/purchase';
import { useUserLanguage } from '@/core/localization';
import { UpsellStatus, useAsyncPurchaseProvider } from '@/data/purchase';
import { GET_SHOP_DETAIL } from '@/data/shops';

import { getPlaceholders, type PurchaseRow } from './purchaseRows';

const nothing: PurchaseRow[] = [];

/**
 * Placeholder rows for the purchase in progress. After it ends, they stay until the list of cards
 * changes, so that the list is never empty in between. Call `giveUp` if no new card will come.
 */
export function usePurchaseInProgressItems(cards: unknown) {
  const { purchasesInProgress, purchaseInProgressParams, status } = useAsyncPurchaseProvider();
  const running = purchasesInProgress ? purchaseInProgressParams?.purchaseRequest : undefined;
  const [last, setLast] = useState<{ request?: PurchaseRequest; cards?: unknown }>({});
  if (running && (last.request !== running || last.cards !== cards)) {
    setLast({ request: running, cards });
  }

  const hasFailed = status !== UpsellStatus.SUCCESS && status !== UpsellStatus.CONFIRM;
  const isAwaited = last.cards === cards && !hasFailed;
  const request = running ?? (isAwaited ? last.request : undefined);
  const { data } = useCustomQuery(GET_SHOP_DETAIL, {
    variables: { shopIds: [Number(request?.shopId)], language: useUserLanguage() },
    skip: !request,
    fetchPolicy: 'cache-first',
  });
  return {
    placeholders: request ? getPlaceholders(request, data?.shops?.[0] ?? undefined) : nothing,
    giveUp: () => setLast({}),
  };
}
