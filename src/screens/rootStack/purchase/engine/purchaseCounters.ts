import { StorageTools } from '@/core/storage/StorageTools';
import { plainStore } from '@/platform/plainStore';

async function increment(key: string): Promise<string> {
  const next = String(Number((await plainStore.get(key)) ?? 0) + 1);
  await plainStore.set(key, next);
  return next;
}

/** Purchases since the app was installed. */
export async function updatePurchaseCounter(): Promise<void> {
  await increment(StorageTools.TIVRA_PURCHASE_COUNTER);
}

/** Purchases that the user has not seen yet. Resolves to the new count. */
export const incrementPurchaseNotViewedCounter = (): Promise<string> =>
  increment(StorageTools.TIVRA_PURCHASE_NOT_VIEWED_COUNTER);

export const resetPurchaseNotViewedCounter = (): Promise<void> =>
  plainStore.set(StorageTools.TIVRA_PURCHASE_NOT_VIEWED_COUNTER, '0');
