import { createPurchaseEngine, type PurchaseServices } from './createPurchaseEngine';
import type { StatusAnswer } from './purchaseMachine';

const purchase = { purchaseRequest: { id: 'a', shopId: 12, walletId: 6 } };

function open(answers: (StatusAnswer | 'lost')[], others: Partial<PurchaseServices> = {}) {
  const log: string[] = [];
  const write = (entry: string) => async () => void log.push(entry);
  const engine = createPurchaseEngine({
    remember: write('remember'),
    order: async () => {
      log.push('order');
      return false;
    },
    pay: async () => ({ type: 'sent', isAccepted: false }),
    askStatus: async () => {
      log.push('ask');
      const answer = answers.shift() ?? { status: 'UNKNOWN' };
      if (answer === 'lost') throw new Error('No network');
      return answer;
    },
    forget: write('forget'),
    ...others,
  });
  engine.listen((news) => void log.push('status' in news ? news.status : news.type));
  return { engine, log };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

test('a purchase is remembered before it is sent, asked for until its verdict, then forgotten', async () => {
  const { engine, log } = open([{ status: 'PENDING' }, 'lost', { status: 'SUCCESS' }]);
  engine.start(purchase);
  engine.start(purchase);
  await pass(999);
  expect(log).toEqual(['remember', 'order']);
  await pass(1);
  await pass(4000);
  const verdict = ['remember', 'order', 'ask', 'ask', 'ask', 'complete', 'forget', 'SUCCESS'];
  expect(log).toEqual(verdict);
  await pass(60_000);
  expect(log).toEqual([...verdict, 'showPurchases']);
});

test('an order without an answer ends by the gateway never having heard of it', async () => {
  const { engine, log } = open([]);
  engine.start(purchase);
  await pass(12_000);
  expect(engine.getState()).toEqual({ status: 'FAILED', endedId: 'a' });
  await pass(60_000);
  expect(log.filter((entry) => entry === 'ask')).toHaveLength(5);
  expect(log.filter((entry) => entry === 'order')).toHaveLength(1);
});

test('nobody hears of the purchase of a user who has left', async () => {
  const { engine, log } = open([{ status: 'PENDING' }, { status: 'FAILURE' }]);
  engine.start(purchase);
  await pass(1500);
  engine.forgetUser();
  await pass(60_000);
  expect(log).toEqual(['remember', 'order', 'ask']);
});
