import { createUserRecord } from '@/core/records';
import { StorageTools } from '@/core/storage/StorageTools';
import { plainStore } from '@/platform/plainStore';

const keyOf = (userId: string) => `${StorageTools.TIVRA_TOP_UP_PAID}_${userId}`;

/** Holds as long as the app runs, should the phone's store fail. */
const paid = createUserRecord('');

/** The payment that a user has made and the gateway has not confirmed yet: its id, no secret. */
export const paidSettlement = {
  get: async (userId: string): Promise<string | null> => paid() || plainStore.get(keyOf(userId)),

  remember: async (userId: string, intentId: string) => {
    paid(intentId);
    await plainStore
      .set(keyOf(userId), intentId)
      .catch((error: unknown) => console.warn('The payment is not remembered: ', error));
  },

  forget: async (userId: string) => {
    paid('');
    await plainStore
      .remove(keyOf(userId))
      .catch((error: unknown) => console.warn('The payment is not forgotten: ', error));
  },
};
