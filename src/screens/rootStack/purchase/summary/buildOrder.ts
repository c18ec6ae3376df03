import {
  purchaseHandlerInfosVar,
  setPurchaseInfos,
  type Order,
  type PurchaseHandlerInfos,
  type PurchaseRequest,
} from '@/data/purchase';
import { system } from '@/platform/system';
import { createUuid } from '@/platform/uuid';

const isSameExceptId = (a: PurchaseRequest, b: PurchaseRequest) =>
  JSON.stringify({ ...a, id: undefined }) === JSON.stringify({ ...b, id: undefined });

/**
 * The id makes the request idempotent. An unchanged request keeps its id, so that it is never
 * charged twice; a changed or failed one gets a new id.
 */
export function assignRequestId(request: PurchaseRequest): PurchaseRequest {
  const { purchaseRequest: previous } = purchaseHandlerInfosVar();
  if (previous && isSameExceptId(previous, request)) return previous;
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

/** Undefined until the shop, the wallet and the price are known. */
export function buildOrder(infos: PurchaseHandlerInfos): Order | undefined {
  const { endowment, proposal, shop } = infos;
  const request = buildRequest(infos);
  if (!request || !shop || !endowment || !proposal) return undefined;
  return {
    purchaseRequest: assignRequestId(request),
    endowment,
    upsellAmount: proposal.upsellAmount,
    discountRatio: proposal.articles[0]?.discountRatio ?? undefined,
    origin: { shopName: shop.name, proposal },
  };
}

/** Whether the flow's current state would produce this very order again, ids aside. */
export function isOrderOf({ purchaseRequest }: Order, infos: PurchaseHandlerInfos): boolean {
  const rebuilt = buildRequest(infos);
  return rebuilt !== undefined && isSameExceptId(rebuilt, purchaseRequest);
}
