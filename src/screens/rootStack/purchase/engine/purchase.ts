import type { Order } from '@/data/purchase';
import type { UpsellStatus } from '@/data/purchase/UpsellStatus';

export type FailureStatus = Extract<UpsellStatus, `FAILED${string}` | 'FUND_UNAVAILABLE'>;

/** A submitted order and its progress. */
export type SentPurchase = {
  purchase: Order;
  /** The buyer, who may have signed out since. */
  userId?: string;
  /** Epoch milliseconds, like `settledAt`. */
  sentAt: number;
  /** When the request settled, with or without a response. */
  settledAt?: number;
  /** The request got no response: the gateway may still be processing it. */
  isResponseLost?: boolean;
  /** `UNKNOWN` until the outcome of the request is known. */
  status: Extract<UpsellStatus, '3DS' | 'PENDING' | 'UNKNOWN'>;
  /** Shown if the order fails and the gateway gives no specific reason. */
  failure?: FailureStatus;
  /** The bank's 3-D Secure page, while the user still has to confirm the payment. */
  redirectionUrl?: string;
};

export const getOrderId = ({ purchaseRequest }: Order): string => purchaseRequest.id;

/** An amount of "0" means that the wallet pays everything. */
export const needsCard = ({ upsellAmount }: Order): boolean =>
  Number(upsellAmount?.value ?? 0) !== 0;
