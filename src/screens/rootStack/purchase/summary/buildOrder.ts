import type { Order, PurchaseHandlerInfos } from '@/data/purchase';
import { system } from '@/platform/system';
import { createUuid } from '@/platform/uuid';

/** The order that the steps have gathered, under a new id; nothing while a step is missing. */
export function buildOrder(
  { endowment, proposal, shippingAddress, shop }: PurchaseHandlerInfos,
  id = createUuid(),
): Order | undefined {
  if (!shop || !endowment || !proposal) return undefined;
  return {
    purchaseRequest: {
      id,
      shopId: shop.id,
      walletId: endowment.wallet.id,
      articles: proposal.articles.map(({ code, facialPrice: { value, currency } }) => ({
        amount: { value, currency },
        code,
      })),
      shippingAddress,
      additionalData: {
        origin: 'Application',
        os: system.name,
        osVersion: system.osVersion,
        version: system.appVersion,
      },
    },
    endowment,
    upsellAmount: proposal.upsellAmount,
    discountRatio: proposal.articles[0]?.discountRatio ?? undefined,
    origin: { shopName: shop.name, proposal },
  };
}

/** The same order under a new id, for another try. */
export const renewOrder = (order: Order, id = createUuid()): Order => ({
  ...order,
  purchaseRequest: { ...order.purchaseRequest, id },
});

/** Whether the steps would make this very order again. */
export function isOrderOf({ purchaseRequest }: Order, infos: PurchaseHandlerInfos): boolean {
  const again = buildOrder(infos, purchaseRequest.id);
  return JSON.stringify(again?.purchaseRequest) === JSON.stringify(purchaseRequest);
}
