import type { PurchaseHandlerInfos } from '@/data/purchase';
import { PurchaseErrorType, type RootStackParams, type ShopRouteParams } from '@/shared/routes';

export type ReturnTarget =
  | { to: 'home' }
  | { to: 'purchases'; params: RootStackParams['MyPurchases'] }
  | { to: 'shop'; params: ShopRouteParams };

/** The shop of the purchase flow in progress. */
function findShop({ endowment, proposal, shop }: PurchaseHandlerInfos) {
  if (!shop || !endowment) return undefined;
  return {
    shopId: String(shop.id),
    walletId: String(endowment.wallet.id),
    discountRatio: proposal?.articles?.[0]?.discountRatio ?? undefined,
  };
}

/** Where the error screen's button leads. */
export function getReturnTarget(
  params: RootStackParams['ErrorScreen'],
  purchaseInfos: PurchaseHandlerInfos,
): ReturnTarget {
  switch (params?.errorType) {
    case PurchaseErrorType.DOUBLE_BAG:
      return { to: 'purchases', params: { refetch: true } };
    case PurchaseErrorType.ALREADY_BAG:
      return { to: 'purchases', params: { refetch: true, resetNav: true } };
    case PurchaseErrorType.FUND_UNAVAILABLE:
      return { to: 'home' };
    default: {
      const shop = params?.shop ?? findShop(purchaseInfos);
      return shop ? { to: 'shop', params: shop } : { to: 'home' };
    }
  }
}
