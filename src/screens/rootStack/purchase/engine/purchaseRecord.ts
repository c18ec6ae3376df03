import { StorageTools } from '@/core/storage/StorageTools';
import type { Order } from '@/data/purchase';
import { privateStore } from '@/platform/privateStore';

const KEY = StorageTools.TIVRA_PURCHASE_IN_PROGRESS;
const OLDEST_MINUTES = 5;

/** What is stored of a running purchase, so that the app finds it again after a restart. */
type PurchaseRecord = Order & {
  redirectionUrl?: string;
  trackingProperties: { date: string; userId?: string };
};

let lastWork: Promise<void> = Promise.resolve();

/** One after the other: a record is never written after its purchase has ended. */
function inTurn(work: () => Promise<void>): Promise<void> {
  lastWork = lastWork
    .then(work)
    .catch((error) => console.warn('The running purchase is not stored: ', error));
  return lastWork;
}

export const forgetPurchase = () => inTurn(() => privateStore.remove(KEY));

export function rememberPurchase(
  purchase: Order,
  userId: string | undefined,
  redirectionUrl?: string,
): Promise<void> {
  const trackingProperties = { date: new Date().toISOString(), userId };
  const record: PurchaseRecord = {
    ...purchase,
    origin: undefined,
    redirectionUrl,
    trackingProperties,
  };
  return inTurn(() => privateStore.set(KEY, JSON.stringify(record)));
}

function parseRecord(text: string): PurchaseRecord | undefined {
  try {
    const record: Partial<PurchaseRecord> | null = JSON.parse(text);
    const { purchaseRequest, endowment, trackingProperties } = record ?? {};
    if (!purchaseRequest?.id || !endowment || !trackingProperties) return undefined;
    return { ...record, purchaseRequest, endowment, trackingProperties };
  } catch {
    return undefined;
  }
}

export type RecalledPurchase = { purchase: Order; redirectionUrl?: string };

/** The user's own purchase of the last minutes. Any other record is deleted. */
export async function recallPurchase(userId: string): Promise<RecalledPurchase | undefined> {
  await lastWork;
  const text = await privateStore.get(KEY);
  const record = text ? parseRecord(text) : undefined;
  if (record?.trackingProperties.userId === userId) {
    const { redirectionUrl, trackingProperties, ...purchase } = record;
    const minutes = Math.round((Date.now() - Date.parse(trackingProperties.date)) / 60_000);
    if (minutes <= OLDEST_MINUTES) return { purchase, redirectionUrl };
  }
  await forgetPurchase();
  return undefined;
}
