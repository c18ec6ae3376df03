import type { PurchaseRequest } from '@/core/records';
import type { PurchaseInProgress } from '@/data/purchase/AsyncPurchaseContext';
import type { UpsellStatus } from '@/data/purchase/UpsellStatus';

export type Purchase = PurchaseInProgress & { purchaseRequest: PurchaseRequest };

export type FailureStatus = Extract<UpsellStatus, `FAILED${string}` | 'FUND_UNAVAILABLE'>;

export const isComplete = (purchase: PurchaseInProgress): purchase is Purchase =>
  purchase.purchaseRequest !== undefined;

export const idOf = ({ purchaseRequest }: Purchase): string => purchaseRequest.id;

/** A card part of "0" is none: the wallet pays alone. */
export const needsCard = ({ upsellAmount }: PurchaseInProgress): boolean =>
  Number(upsellAmount?.value ?? 0) !== 0;
