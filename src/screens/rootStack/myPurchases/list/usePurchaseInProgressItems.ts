import { useUserLanguage } from '@/core/localization';
import { useAsyncPurchaseProvider } from '@/data/purchase';
import { GET_SHOP_DETAIL } from '@/data/shops';
import { useCustomQuery } from '@/shared/query';

import { getPlaceholders, type PurchaseRow } from './purchaseRows';

const nothing: PurchaseRow[] = [];

/** What the purchase on its way will bring. */
export function usePurchaseInProgressItems(): PurchaseRow[] {
  const { purchasesInProgress, purchaseInProgressParams } = useAsyncPurchaseProvider();
  const request = purchasesInProgress ? purchaseInProgressParams?.purchaseRequest : undefined;
  const { data } = useCustomQuery(GET_SHOP_DETAIL, {
    variables: { shopIds: [Number(request?.shopId)], language: useUserLanguage() },
    skip: !request,
    fetchPolicy: 'cache-first',
  });
  return request ? getPlaceholders(request, data?.shops?.[0] ?? undefined) : nothing;
}
