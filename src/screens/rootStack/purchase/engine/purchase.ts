import type { Order } from '@/data/purchase';
import type { UpsellStatus } from '@/data/purchase/UpsellStatus';

export type FailureStatus = Extract<UpsellStatus, `FAILED${string}` | 'FUND_UNAVAILABLE'>;

/** An order that has left the phone, and how far it has come. */
export type SentPurchase = {
  purchase: Order;
  /** Whose it is, whoever is signed in by now. */
  userId?: string;
  /** In milliseconds since 1970, like `answeredAt`. */
  sentAt: number;
  /** When its request ended, with an answer or without. */
  answeredAt?: number;
  /** The request has ended without an answer: the gateway may still work on it. */
  isLost?: boolean;
  /** `UNKNOWN` until the outcome of the request is known. */
  status: Extract<UpsellStatus, '3DS' | 'PENDING' | 'UNKNOWN'>;
  /** Which failure to show if the gateway says no more than that the order has failed. */
  failure?: FailureStatus;
  /** The bank's page, while the user has a payment to confirm there. */
  redirectionUrl?: string;
};

export const idOf = ({ purchaseRequest }: Order): string => purchaseRequest.id;

/** A card part of "0" is none: the wallet pays alone. */
export const needsCard = ({ upsellAmount }: Order): boolean =>
  Number(upsellAmount?.value ?? 0) !== 0;
