import { StorageTools } from '@/core/storage/StorageTools';
import { graphql } from '@/graphql/graphql';
import { PacOrderStatus } from '@/graphql/schema';
import { privateStore } from '@/platform/privateStore';

export const READ_ORDER = graphql(`
  query readOrder($orgaId: ID!, $orderId: ID!) {
    organization(id: $orgaId) {
      id
      order(orderUuid: $orderId) {
        id
        orgaUuid
        perkUuid
        userUuid
        roUuid
        status
      }
    }
  }
`);

const finalStatuses: readonly unknown[] = [
  PacOrderStatus.Paid,
  PacOrderStatus.Canceled,
  PacOrderStatus.Refunded,
];

/**
 * Whether a payment is over. A status that this version doesn't know counts as open: the user may
 * still be charged.
 */
export const hasEnded = (status: PacOrderStatus | null | undefined) =>
  finalStatuses.includes(status);

/** What the phone stores about the payment of a request. */
export type RequestPayment = {
  /** The payment page: some gateways return it only when the request is created. */
  url?: string;
  /** Known once the user has returned from that page. */
  orderId?: string;
  /** When the user returned. */
  returnedAt?: number;
};

const getStorageKey = (requestId: string) => `${StorageTools.TIVRA_REQUEST_PAYMENT}_${requestId}`;

/** Persisted until the payment is over, so that it survives the user leaving halfway. */
export const requestPayments = {
  get: async (requestId: string): Promise<RequestPayment> => {
    const text = await privateStore.get(getStorageKey(requestId)).catch(() => null);
    return text ? JSON.parse(text) : {};
  },

  update: async (requestId: string, changes: RequestPayment): Promise<void> => {
    const stored = await requestPayments.get(requestId);
    await privateStore
      .set(getStorageKey(requestId), JSON.stringify({ ...stored, ...changes }))
      .catch((error: unknown) => console.warn('The payment could not be stored: ', error));
  },

  remove: (requestId: string): Promise<void> =>
    privateStore
      .remove(getStorageKey(requestId))
      .catch((error: unknown) => console.warn('The stored payment could not be deleted: ', error)),
};
