import type { PurchaseHandlerInfos } from '@/core/records';

import { idOf, type Purchase } from './purchase';

/** What analytics learn of a completed order; after a restart little more than its id is known. */
export function describeOrder(
  purchase: Purchase,
  { proposal, purchaseRequest, shop }: PurchaseHandlerInfos,
) {
  return {
    order_id: idOf(purchase),
    order_total: proposal?.totalAmount?.value,
    order_shipping: proposal?.shopFee?.amount?.value,
    order_discount: proposal?.totalDiscountAmount,
    order_currency: proposal?.totalAmount?.currency,
    products: proposal?.articles?.map(({ facialPrice }) => ({
      product_sku: purchaseRequest?.id,
      product_brand: shop?.name,
      product_price: facialPrice?.value,
    })),
  };
}
