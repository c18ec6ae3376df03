import { StorageTools } from '@/core/storage/StorageTools';
import { TopupStatusEnum } from '@/graphql/schema';
import type { SheetIntent } from '@/platform/paymentSheet.types';
import { privateStore } from '@/platform/privateStore';

import type { TopUpInformations } from './documents';

/** A payment sheet in progress. Stored before it opens, until the gateway knows the outcome. */
type PendingSheet = {
  intent: SheetIntent;
  /** When the gateway issued the intent. */
  intentCreatedAt: number;
};

export type TopUpPayment = PendingSheet & {
  /** The amount due; empty if the gateway didn't return it. */
  amountDue: string;
};

export type BankCardLink = PendingSheet & {
  /** The bank cards that were already linked. */
  linkedTokens: string[];
};

/** One record per user. */
const createRecord = <Value>(name: string) => ({
  get: async (userId: string): Promise<Value | undefined> => {
    const text = await privateStore.get(`${name}_${userId}`);
    return text ? JSON.parse(text) : undefined;
  },
  set: (userId: string, value: Value) =>
    privateStore.set(`${name}_${userId}`, JSON.stringify(value)),
  remove: (userId: string) =>
    privateStore
      .remove(`${name}_${userId}`)
      .catch((error: unknown) => console.warn('A top-up record could not be deleted: ', error)),
});

/** `set` rejects if the phone can't store the record. Then the payment must not start. */
export const topUpPayment = createRecord<TopUpPayment>(StorageTools.TIVRA_TOP_UP_PAYMENT);
export const bankCardLink = createRecord<BankCardLink>(StorageTools.TIVRA_BANK_CARD_LINK);

/** Whether the debt is paid. The gateway may learn of a payment with a delay. */
export function isSettled(
  { amountDue }: Pick<TopUpPayment, 'amountDue'>,
  { topupStatusEnum, unpaidAmount }: TopUpInformations,
): boolean {
  const status = topupStatusEnum?.status;
  if (status && status !== TopupStatusEnum.Inactivated) return true;
  const value = unpaidAmount?.value;
  return Boolean(value && amountDue) && Number(value) !== Number(amountDue);
}

/** Call this with every top-up response: a settled payment must not block paying a later debt. */
export async function removeSettledPayment(userId: string, information: TopUpInformations) {
  const payment = await topUpPayment.get(userId);
  if (payment && isSettled(payment, information)) await topUpPayment.remove(userId);
}
