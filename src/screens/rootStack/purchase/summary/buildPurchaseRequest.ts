import type { PurchaseHandlerInfos, PurchaseRequest } from '@/core/records';
import { system } from '@/platform/system';
import { createUuid } from '@/platform/uuid';

/** The order as it will be sent, under a new id; nothing while the shop or the wallet is unknown. */
export function buildPurchaseRequest({
  endowment,
  proposal,
  shippingAddress,
  shop,
}: PurchaseHandlerInfos): PurchaseRequest | undefined {
  const shopId = shop?.id;
  const walletId = endowment?.wallet?.id;
  if (shopId === undefined || shopId === null || !walletId) return undefined;
  return {
    id: createUuid(),
    shopId,
    walletId,
    articles: proposal?.articles?.map(({ code, facialPrice }) => ({
      amount: { value: facialPrice?.value ?? '0', currency: facialPrice?.currency ?? 'EUR' },
      code: code ?? '',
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
