import type { Order } from '@/data/purchase';

import { getOrderId } from './purchase';

/** Analytics properties of a completed order. After a restart, only its id is known. */
export function describeOrder(order: Order) {
  const { proposal, shopName } = order.origin ?? {};
  return {
    order_id: getOrderId(order),
    order_total: proposal?.totalAmount?.value,
    order_shipping: proposal?.shopFee?.amount?.value,
    order_discount: proposal?.totalDiscountAmount,
    order_currency: proposal?.totalAmount?.currency,
    products: proposal?.articles.map(({ facialPrice }) => ({
      product_sku: getOrderId(order),
      product_brand: shopName,
      product_price: facialPrice.value,
    })),
  };
}
