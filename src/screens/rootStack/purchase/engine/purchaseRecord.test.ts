import { StorageTools } from '@/core/storage/StorageTools';
import { makeOrder } from '@/data/purchase/fixtures';
import { privateStore } from '@/platform/privateStore';

import type { SentPurchase } from './purchase';
import { readPurchase, removePurchase, savePurchase } from './purchaseRecord';

const KEY = StorageTools.TIVRA_PURCHASE_IN_PROGRESS;
const start = new Date('2027-03-01T12:00:00Z').getTime();

const sentBy = (userId: string, id = userId): SentPurchase => ({
  purchase: makeOrder({ id }),
  userId,
  sentAt: Date.now(),
  status: 'PENDING',
});
const findId = async (userId: string) => (await readPurchase(userId))?.purchase.purchaseRequest.id;

beforeEach(() => jest.useFakeTimers({ now: start }));
afterEach(async () => {
  await privateStore.remove(KEY);
  jest.useRealTimers();
});

test('returns a user’s own purchase, unless it has ended', async () => {
  void savePurchase(sentBy('lea'));
  void savePurchase(sentBy('tom'));
  void removePurchase(sentBy('tom'));
  expect([await findId('lea'), await findId('tom'), await findId('ana')]).toEqual([
    'lea',
    undefined,
    undefined,
  ]);
});

test('removes a purchase after five and a half minutes', async () => {
  await savePurchase(sentBy('lea'));
  await jest.advanceTimersByTimeAsync((5 * 60 + 29) * 1000);
  expect(await findId('lea')).toBe('lea');
  await jest.advanceTimersByTimeAsync(1000);
  expect(await privateStore.get(KEY)).toBeNull();
});

test('omits the shipping address', async () => {
  const sent = sentBy('lea');
  sent.purchase.purchaseRequest.shippingAddress = { lastName: 'Garnier', city: 'Vienne' };
  await savePurchase(sent);
  expect(await privateStore.get(KEY)).not.toMatch(/Garnier|Vienne/);
});

test.each(['{', 'null', '[]', '{"lea":null}', '{"lea":{"purchase":{},"sentAt":1}}'])(
  'discards %s',
  async (text) => {
    await privateStore.set(KEY, text);
    expect(await readPurchase('lea')).toBeUndefined();
    expect(await privateStore.get(KEY)).toBeNull();
  },
);
