import { makeOrder } from '@/data/purchase/fixtures';

import { createPurchaseEngine, type OrderStatus, type RequestResult } from './createPurchaseEngine';
import type { SentPurchase } from './purchase';

const wish = (id: string, cardPart = '0') =>
  makeOrder({ id, upsellAmount: { value: cardPart, currency: 'EUR' } });
const purchase = wish('a');

type Script = {
  result?: RequestResult;
  /** How long the request takes. */
  takes?: number;
  /** Successive answers to status queries; the last one repeats. */
  statuses?: OrderStatus[];
  /** How long a status query takes. */
  answersIn?: number;
};

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** An engine with scripted services. Logs every call and every event. */
function open({
  result = { type: 'taken' },
  takes = 0,
  statuses = ['pending'],
  answersIn = 0,
}: Script = {}) {
  const log: string[] = [];
  let remembered: SentPurchase | undefined;
  const write = (entry: string) => async () => void log.push(entry);
  const request = (name: string) => async () => {
    log.push(name);
    await wait(takes);
    return result;
  };
  const engine = createPurchaseEngine({
    remember: async (sent) => {
      log.push('remember');
      remembered = sent;
    },
    order: request('order'),
    pay: request('pay'),
    fetchOrderStatus: async () => {
      log.push('ask');
      const [status = 'unknown'] = statuses.length > 1 ? statuses.splice(0, 1) : statuses;
      await wait(answersIn);
      return status;
    },
    forget: write('forget'),
  });
  engine.listen((event) => void log.push('status' in event ? event.status : event.type));
  return { engine, log, remembered: () => remembered };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (time: number) => jest.advanceTimersByTimeAsync(time);
const MINUTE = 60_000;

test('stores a purchase, sends it once, polls its status, then deletes it', async () => {
  const { engine, log } = open({ statuses: ['pending', 'silent', 'done'] });
  engine.start(purchase);
  engine.start(purchase);
  engine.start(wish('b'));
  await pass(999);
  expect(log).toEqual(['started', 'remember', 'order', 'remember']);
  await pass(4100);
  const verdict = ['order', 'ask', 'ask', 'ask', 'delivered', 'forget', 'SUCCESS'];
  expect(log.filter((entry) => entry !== 'remember')).toEqual(['started', ...verdict]);
});

test('shows a placed order instead of resending it', async () => {
  const { engine, log } = open({ statuses: ['done'] });
  engine.start(purchase);
  await pass(MINUTE);
  expect(engine.getState()).toEqual({ status: 'CONFIRM', placed: purchase });
  engine.start(purchase);
  expect(engine.getState()).toEqual({ status: 'SUCCESS', placed: purchase });
  await pass(MINUTE);
  expect(log.filter((entry) => entry === 'order')).toHaveLength(1);
  expect(log.slice(-2)).toEqual(['celebrated', 'celebrated']);
});

const denials = Array.from({ length: 14 }, () => 'unknown' as const);

test.each<[name: string, script: Script, status: string]>([
  ['fails at the shop', { statuses: ['pending', 'FAILED'] }, 'FAILED'],
  [
    'comes too soon',
    { result: { type: 'unclear' }, statuses: ['FAILED_ALREADY_BAG'] },
    'FAILED_ALREADY_BAG',
  ],
  ['never arrived', { result: { type: 'unclear' }, statuses: ['unknown'] }, 'FAILED'],
  [
    'arrives late, with its response lost',
    { result: { type: 'unclear' }, statuses: [...denials, 'pending', 'unknown'] },
    'PENDING',
  ],
  ['is accepted but not found', { statuses: ['unknown'] }, 'PENDING'],
  ['cannot be checked', { result: { type: 'unclear' }, statuses: ['silent'] }, 'UNKNOWN'],
  ['is reported failed before it arrives', { takes: MINUTE, statuses: ['FAILED'] }, 'PENDING'],
])('an order that %s', async (_name, script, status) => {
  const { engine } = open(script);
  engine.start(purchase);
  await pass(script.takes ? script.takes - 1 : 10 * MINUTE);
  expect(engine.getState().status).toBe(status);
});

test('ignores a status older than the order', async () => {
  const { engine } = open({ takes: 1500, statuses: ['FAILED', 'pending'], answersIn: 1000 });
  engine.start(purchase);
  await pass(MINUTE);
  expect(engine.getState().status).toBe('PENDING');
});

test('pays by card only if the card share is above "0"', async () => {
  const refused = open({ result: { type: 'refused', status: 'FAILED_PAYMENT' } });
  refused.engine.start(wish('a', '10'));
  expect(refused.engine.getState().status).toBe('TOKEN_REQUEST');
  await pass(MINUTE);
  expect(refused.log).toEqual(['started', 'remember', 'pay', 'forget', 'FAILED_PAYMENT']);

  const { engine, log } = open();
  engine.start(wish('a', '0'));
  await pass(0);
  expect(log).toContain('order');
});

test.each<[statuses: OrderStatus[], status: string]>([
  // The lost response may have contained the URL of the bank's page.
  [['pending'], 'UNKNOWN'],
  [['FAILED'], 'FAILED_PAYMENT'],
  [['done'], 'SUCCESS'],
])('a payment with an unclear result, order status %j', async (statuses, status) => {
  const result = { type: 'unclear', failure: 'FAILED_PAYMENT' } as const;
  const { engine } = open({ result, statuses });
  engine.start(wish('a', '10'));
  await pass(2000);
  expect(engine.getState().status).toBe(status);
});

test("keeps a purchase's bank page until the user leaves it", async () => {
  const bank = { type: 'pageWanted', redirectionUrl: 'https://bank' } as const;
  const { engine, log } = open({ result: bank });
  engine.start(wish('a', '10'));
  await pass(MINUTE);
  engine.start(wish('a', '10'));
  expect(engine.getState()).toMatchObject({ status: '3DS', redirectionUrl: 'https://bank' });
  engine.leavePage();
  engine.leavePage();
  expect(engine.getState()).toEqual({ status: 'PENDING', purchase: wish('a', '10') });
  expect(log.filter((entry) => entry === 'pay')).toHaveLength(1);
});

test('only polls a restored purchase', async () => {
  const { engine, log } = open({ statuses: ['done'] });
  engine.restore({ purchase, sentAt: Date.now(), status: 'UNKNOWN' });
  await pass(2000);
  expect(log).toEqual(['started', 'ask', 'delivered', 'forget', 'SUCCESS']);
});

test.each([
  [undefined, 30],
  // The gateway may still be processing it.
  [true, 60],
])('gives up an unknown order, response lost: %s, after %d s', async (isLost, end) => {
  const { engine } = open({ result: { type: 'unclear', isLost }, statuses: ['unknown'] });
  engine.start(purchase);
  await pass((end - 2) * 1000);
  expect(engine.getState().status).toBe('UNKNOWN');
  await pass(4000);
  expect(engine.getState().status).toBe('FAILED');
});

test('a restored payment keeps its original time limit', async () => {
  const { engine } = open({ statuses: ['unknown'] });
  const payment = wish('a', '10');
  engine.restore({ purchase: payment, sentAt: Date.now() - 10_000, status: 'UNKNOWN' });
  await pass(105_000);
  expect(engine.getState().status).toBe('UNKNOWN');
  await pass(10_000);
  expect(engine.getState().status).toBe('FAILED');
});

test('a new purchase ends the previous one’s success state', async () => {
  const { engine, log } = open({ statuses: ['done', 'FAILED'] });
  engine.start(purchase);
  await pass(2000);
  engine.start(wish('b'));
  await pass(MINUTE);
  expect(engine.getState()).toEqual({ status: 'FAILED' });
  expect(log).not.toContain('celebrated');
});

test('stores the bank’s page for a user who has signed out', async () => {
  const bank = { type: 'pageWanted', redirectionUrl: 'https://bank' } as const;
  const { engine, log, remembered } = open({ result: bank, takes: 1500 });
  engine.start(wish('a', '10'), 'lea');
  await pass(1200);
  engine.forgetUser();
  expect(engine.getState()).toEqual({ status: 'CONFIRM' });
  await pass(MINUTE);
  expect(log).toEqual(['started', 'remember', 'pay', 'ask', 'remember']);
  expect(remembered()).toMatchObject({ userId: 'lea', redirectionUrl: 'https://bank' });
});

test('ignores a response that arrives after the next order has ended', async () => {
  const { engine, log } = open({ takes: MINUTE, statuses: ['done'] });
  engine.start(purchase);
  await pass(2000);
  engine.start(wish('b'));
  await pass(2000);
  log.length = 0;
  await pass(2 * MINUTE);
  expect(log).not.toContain('remember');
});
