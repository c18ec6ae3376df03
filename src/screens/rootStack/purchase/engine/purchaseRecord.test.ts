import { StorageTools } from '@/core/storage/StorageTools';
import { makeOrder } from '@/data/purchase/fixtures';
import { privateStore } from '@/platform/privateStore';

import { forgetPurchase, recallPurchase, rememberPurchase } from './purchaseRecord';

const KEY = StorageTools.TIVRA_PURCHASE_IN_PROGRESS;
const start = new Date('2027-03-01T12:00:00Z').getTime();
const purchase = makeOrder();

beforeEach(() => jest.useFakeTimers({ now: start }));
afterEach(() => jest.useRealTimers());

test.each([
  ['the same user within five minutes', 'lea', 5 * 60 + 29, true],
  ['the same user later', 'lea', 5 * 60 + 30, false],
  ['another user', 'tom', 60, false],
])('%s', async (_name, user, seconds, isKept) => {
  await rememberPurchase(purchase, 'lea');
  jest.setSystemTime(start + seconds * 1000);
  expect(Boolean(await recallPurchase(user))).toBe(isKept);
  expect((await privateStore.get(KEY)) !== null).toBe(isKept);
});

test.each([
  '{',
  'null',
  '{}',
  '{"purchaseRequest":{"id":"a"},"trackingProperties":{"userId":"lea"}}',
])('nothing is made of %s', async (text) => {
  await privateStore.set(KEY, text);
  expect(await recallPurchase('lea')).toBeUndefined();
  expect(await privateStore.get(KEY)).toBeNull();
});

test('a purchase that is just ending is not found again', async () => {
  await rememberPurchase(purchase, 'lea');
  const ending = forgetPurchase();
  expect(await recallPurchase('lea')).toBeUndefined();
  await ending;
});

test('a record is not written once its purchase has ended', async () => {
  const writing = rememberPurchase(purchase, 'lea');
  await Promise.all([forgetPurchase(), writing]);
  expect(await privateStore.get(KEY)).toBeNull();
});
