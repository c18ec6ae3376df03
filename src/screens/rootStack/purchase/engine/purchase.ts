import type { Order } from '@/data/purchase';
import type { UpsellStatus } from '@/data/purchase/UpsellStatus';

export type FailureStatus = Extract<UpsellStatus, `FAILED${string}` | 'FUND_UNAVAILABLE'>;

export const idOf = ({ purchaseRequest }: Order): string => purchaseRequest.id;

/** A card part of "0" is none: the wallet pays alone. */
export const needsCard = ({ upsellAmount }: Order): boolean =>
  Number(upsellAmount?.value ?? 0) !== 0;
