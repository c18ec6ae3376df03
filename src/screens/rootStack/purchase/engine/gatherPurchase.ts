import type { PurchaseHandlerInfos } from '@/core/records';
import type { PurchaseInProgress } from '@/data/purchase';

/** What the confirmation was opened with, completed by what the steps before it have gathered. */
export const gatherPurchase = (
  given: PurchaseInProgress | undefined,
  gathered: PurchaseHandlerInfos,
): PurchaseInProgress => ({
  purchaseRequest: given?.purchaseRequest ?? gathered.purchaseRequest,
  endowment: given?.endowment ?? gathered.endowment,
  creditCardId: given?.creditCardId ?? gathered.creditCardId,
  upsellAmount: given?.upsellAmount ?? gathered.proposal?.upsellAmount ?? undefined,
  discountRatio:
    given?.discountRatio ?? gathered.proposal?.articles?.[0]?.discountRatio ?? undefined,
});
