import { makeOrder } from '@/data/purchase/fixtures';

import { createPurchaseEngine, type OrderStatus, type RequestResult } from './createPurchaseEngine';
import type { SentPurchase } from './purchase';

const makePurchase = (id: string, cardAmount = '0') =>
  makeOrder({ id, upsellAmount: { value: cardAmount, currency: 'EUR' } });
const purchase = makePurchase('a');

type Script = {
  result?: RequestResult;
  /** How long the request takes. */
  requestTime?: number;
  /** Successive results of status queries; the last one repeats. */
  statuses?: OrderStatus[];
  /** How long a status query takes. */
  queryTime?: number;
};

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** An engine with scripted services. Logs every call and every event. */
function createEngine({
  result = { type: 'accepted' },
  requestTime = 0,
  statuses = ['pending'],
  queryTime = 0,
}: Script = {}) {
  const log: string[] = [];
  let saved: SentPurchase | undefined;
  const logCall = (entry: string) => async () => void log.push(entry);
  const request = (name: string) => async () => {
    log.push(name);
    await wait(requestTime);
    return result;
  };
  const engine = createPurchaseEngine({
    save: async (sent) => {
      log.push('save');
      saved = sent;
    },
    order: request('order'),
    pay: request('pay'),
    fetchOrderStatus: async () => {
      log.push('query');
      const [status = 'unknown'] = statuses.length > 1 ? statuses.splice(0, 1) : statuses;
      await wait(queryTime);
      return status;
    },
    remove: logCall('remove'),
  });
  engine.listen((event) => void log.push('status' in event ? event.status : event.type));
  return { engine, log, getSaved: () => saved };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const advance = (time: number) => jest.advanceTimersByTimeAsync(time);
const MINUTE = 60_000;

test('saves a purchase, sends it once, polls its status, then removes it', async () => {
  const { engine, log } = createEngine({ statuses: ['pending', 'queryFailed', 'done'] });
  engine.start(purchase);
  engine.start(purchase);
  engine.start(makePurchase('b'));
  await advance(999);
  expect(log).toEqual(['started', 'save', 'order', 'save']);
  await advance(4100);
  const calls = ['order', 'query', 'query', 'query', 'delivered', 'remove', 'SUCCESS'];
  expect(log.filter((entry) => entry !== 'save')).toEqual(['started', ...calls]);
});

test('shows a placed order instead of resending it', async () => {
  const { engine, log } = createEngine({ statuses: ['done'] });
  engine.start(purchase);
  await advance(MINUTE);
  expect(engine.getState()).toEqual({ status: 'CONFIRM', placed: purchase });
  engine.start(purchase);
  expect(engine.getState()).toEqual({ status: 'SUCCESS', placed: purchase });
  await advance(MINUTE);
  expect(log.filter((entry) => entry === 'order')).toHaveLength(1);
  expect(log.slice(-2)).toEqual(['successShown', 'successShown']);
});

const unknownStatuses = Array.from({ length: 14 }, () => 'unknown' as const);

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
    { result: { type: 'unclear' }, statuses: [...unknownStatuses, 'pending', 'unknown'] },
    'PENDING',
  ],
  ['is accepted but not found', { statuses: ['unknown'] }, 'PENDING'],
  ['cannot be checked', { result: { type: 'unclear' }, statuses: ['queryFailed'] }, 'UNKNOWN'],
  [
    'is reported failed before it arrives',
    { requestTime: MINUTE, statuses: ['FAILED'] },
    'PENDING',
  ],
])('an order that %s', async (_name, script, status) => {
  const { engine } = createEngine(script);
  engine.start(purchase);
  await advance(script.requestTime ? script.requestTime - 1 : 10 * MINUTE);
  expect(engine.getState().status).toBe(status);
});

test('ignores a status older than the order', async () => {
  const { engine } = createEngine({
    requestTime: 1500,
    statuses: ['FAILED', 'pending'],
    queryTime: 1000,
  });
  engine.start(purchase);
  await advance(MINUTE);
  expect(engine.getState().status).toBe('PENDING');
});

test('pays by card only if the card share is above "0"', async () => {
  const refused = createEngine({ result: { type: 'refused', status: 'FAILED_PAYMENT' } });
  refused.engine.start(makePurchase('a', '10'));
  expect(refused.engine.getState().status).toBe('TOKEN_REQUEST');
  await advance(MINUTE);
  expect(refused.log).toEqual(['started', 'save', 'pay', 'remove', 'FAILED_PAYMENT']);

  const { engine, log } = createEngine();
  engine.start(makePurchase('a', '0'));
  await advance(0);
  expect(log).toContain('order');
});

test.each<[statuses: OrderStatus[], status: string]>([
  // The lost response may have contained the URL of the bank's page.
  [['pending'], 'UNKNOWN'],
  [['FAILED'], 'FAILED_PAYMENT'],
  [['done'], 'SUCCESS'],
])('a payment with an unclear result, order status %j', async (statuses, status) => {
  const result = { type: 'unclear', failure: 'FAILED_PAYMENT' } as const;
  const { engine } = createEngine({ result, statuses });
  engine.start(makePurchase('a', '10'));
  await advance(2000);
  expect(engine.getState().status).toBe(status);
});

test("keeps a purchase's bank page until the user leaves it", async () => {
  const bank = { type: 'confirmationRequired', redirectionUrl: 'https://bank' } as const;
  const { engine, log } = createEngine({ result: bank });
  engine.start(makePurchase('a', '10'));
  await advance(MINUTE);
  engine.start(makePurchase('a', '10'));
  expect(engine.getState()).toMatchObject({ status: '3DS', redirectionUrl: 'https://bank' });
  engine.leaveBankPage();
  engine.leaveBankPage();
  expect(engine.getState()).toEqual({ status: 'PENDING', purchase: makePurchase('a', '10') });
  expect(log.filter((entry) => entry === 'pay')).toHaveLength(1);
});

test('only polls a restored purchase', async () => {
  const { engine, log } = createEngine({ statuses: ['done'] });
  engine.restore({ purchase, sentAt: Date.now(), status: 'UNKNOWN' });
  await advance(2000);
  expect(log).toEqual(['started', 'query', 'delivered', 'remove', 'SUCCESS']);
});

test.each([
  [undefined, 30],
  // The gateway may still be processing it.
  [true, 60],
])('gives up on an unknown order (response lost: %s) after %d s', async (isResponseLost, end) => {
  const { engine } = createEngine({
    result: { type: 'unclear', isResponseLost },
    statuses: ['unknown'],
  });
  engine.start(purchase);
  await advance((end - 2) * 1000);
  expect(engine.getState().status).toBe('UNKNOWN');
  await advance(4000);
  expect(engine.getState().status).toBe('FAILED');
});

test('a restored payment keeps its original time limit', async () => {
  const { engine } = createEngine({ statuses: ['unknown'] });
  const payment = makePurchase('a', '10');
  engine.restore({ purchase: payment, sentAt: Date.now() - 10_000, status: 'UNKNOWN' });
  await advance(105_000);
  expect(engine.getState().status).toBe('UNKNOWN');
  await advance(10_000);
  expect(engine.getState().status).toBe('FAILED');
});

test('a new purchase ends the previous one’s success state', async () => {
  const { engine, log } = createEngine({ statuses: ['done', 'FAILED'] });
  engine.start(purchase);
  await advance(2000);
  engine.start(makePurchase('b'));
  await advance(MINUTE);
  expect(engine.getState()).toEqual({ status: 'FAILED' });
  expect(log).not.toContain('successShown');
});

test('saves the URL of the bank’s page for a user who has signed out', async () => {
  const bank = { type: 'confirmationRequired', redirectionUrl: 'https://bank' } as const;
  const { engine, log, getSaved } = createEngine({ result: bank, requestTime: 1500 });
  engine.start(makePurchase('a', '10'), 'lea');
  await advance(1200);
  engine.dropPurchase();
  expect(engine.getState()).toEqual({ status: 'CONFIRM' });
  await advance(MINUTE);
  expect(log).toEqual(['started', 'save', 'pay', 'query', 'save']);
  expect(getSaved()).toMatchObject({ userId: 'lea', redirectionUrl: 'https://bank' });
});

test('ignores a response that arrives after the next order has ended', async () => {
  const { engine, log } = createEngine({ requestTime: MINUTE, statuses: ['done'] });
  engine.start(purchase);
  await advance(2000);
  engine.start(makePurchase('b'));
  await advance(2000);
  log.length = 0;
  await advance(2 * MINUTE);
  expect(log).not.toContain('save');
});
