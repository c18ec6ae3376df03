import {
  purchaseHandlerInfosVar,
  setPurchaseInfos,
  type Order,
  type PurchaseHandlerInfos,
  type PurchaseRequest,
} from '@/data/purchase';
import { system } from '@/platform/system';
import { createUuid } from '@/platform/uuid';

const isSame = (one: PurchaseRequest, other: PurchaseRequest) =>
  JSON.stringify({ ...one, id: undefined }) === JSON.stringify({ ...other, id: undefined });

/**
 * The same request under the id that it already has in this purchase, so that it is never bought
 * twice. What has changed, or has failed, gets a new one.
 */
export function nameRequest(request: PurchaseRequest): PurchaseRequest {
  const { purchaseRequest: known } = purchaseHandlerInfosVar();
  if (known && isSame(known, request)) return known;
  const purchaseRequest = { ...request, id: createUuid() };
  setPurchaseInfos({ purchaseRequest });
  return purchaseRequest;
}

function buildRequest({
  endowment,
  proposal,
  shippingAddress,
  shop,
}: PurchaseHandlerInfos): PurchaseRequest | undefined {
  if (!shop || !endowment || !proposal) return undefined;
  return {
    id: '',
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
  };
}

/** The order that the steps have gathered; nothing while a step is missing. */
export function buildOrder(infos: PurchaseHandlerInfos): Order | undefined {
  const { endowment, proposal, shop } = infos;
  const request = buildRequest(infos);
  if (!request || !shop || !endowment || !proposal) return undefined;
  return {
    purchaseRequest: nameRequest(request),
    endowment,
    upsellAmount: proposal.upsellAmount,
    discountRatio: proposal.articles[0]?.discountRatio ?? undefined,
    origin: { shopName: shop.name, proposal },
  };
}

/** Whether the steps would make this very order again. */
export function isOrderOf({ purchaseRequest }: Order, infos: PurchaseHandlerInfos): boolean {
  const again = buildRequest(infos);
  return again !== undefined && isSame(again, purchaseRequest);
}
