import { StorageTools } from '@/core/storage/StorageTools';
import { privateStore } from '@/platform/privateStore';

import type { SentPurchase } from './purchase';

const KEY = StorageTools.TIVRA_PURCHASE_IN_PROGRESS;
/** Five minutes, to the nearest whole one. Older purchases are not resumed after a restart. */
const MAX_AGE = 5.5 * 60_000;

/** Purchases in progress by user id, so that users only ever resume their own. */
type Records = Record<string, SentPurchase>;

const getExpiry = ({ sentAt }: SentPurchase) => sentAt + MAX_AGE;

function isRecord(value: Partial<SentPurchase> | null): value is SentPurchase {
  const { purchase, sentAt, status } = value ?? {};
  return Boolean(purchase?.purchaseRequest?.id && purchase.endowment && sentAt && status);
}

function parse(text: string | null): Records {
  try {
    const records: Record<string, Partial<SentPurchase> | null> = JSON.parse(text ?? '{}') ?? {};
    const valid = Object.entries(records).filter((entry): entry is [string, SentPurchase] =>
      isRecord(entry[1]),
    );
    return Object.fromEntries(valid);
  } catch {
    return {};
  }
}

/** Drops personal data such as the shipping address, since the record outlives a sign-out. */
const withoutPersonalData = ({ purchase, ...sent }: SentPurchase): SentPurchase => ({
  ...sent,
  purchase: {
    ...purchase,
    origin: undefined,
    purchaseRequest: { ...purchase.purchaseRequest, shippingAddress: undefined },
  },
});

let queue: Promise<Records> = Promise.resolve({});
let timer: ReturnType<typeof setTimeout> | undefined;

/** Serializes changes to the store. Each drops expired purchases and schedules the next expiry. */
function update(apply: (records: Records) => Records): Promise<Records> {
  queue = queue.then(async () => {
    try {
      const text = await privateStore.get(KEY);
      const current = Object.entries(apply(parse(text))).filter(
        ([, record]) => getExpiry(record) > Date.now(),
      );
      const records = Object.fromEntries(current);
      if (current.length > 0) await privateStore.set(KEY, JSON.stringify(records));
      else if (text !== null) await privateStore.remove(KEY);
      clearTimeout(timer);
      const nextExpiry = Math.min(...current.map(([, record]) => getExpiry(record)));
      if (current.length > 0) timer = setTimeout(removeExpiredPurchases, nextExpiry - Date.now());
      return records;
    } catch (error) {
      console.warn('The stored purchases could not be read or updated: ', error);
      return {};
    }
  });
  return queue;
}

/** Covers all users, including those who have signed out. */
export const removeExpiredPurchases = () => void update((records) => records);

export async function savePurchase(sent: SentPurchase): Promise<void> {
  const { userId } = sent;
  if (userId) await update((records) => ({ ...records, [userId]: withoutPersonalData(sent) }));
}

export async function removePurchase({ userId = '' }: SentPurchase): Promise<void> {
  await update(({ [userId]: _removed, ...others }) => others);
}

/** The user's purchase in progress, unless it has expired. */
export const readPurchase = async (userId: string): Promise<SentPurchase | undefined> =>
  (await update((records) => records))[userId];
