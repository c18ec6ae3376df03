import {
  initialPurchaseState,
  MOST_DENIALS,
  MOST_SILENCES,
  step,
  type Purchase,
  type PurchaseEvent,
} from './purchaseMachine';

const purchase = (id: string, upsell?: string): Purchase => ({
  purchaseRequest: { id, shopId: 12, walletId: 6 },
  upsellAmount: upsell === undefined ? undefined : { value: upsell, currency: 'EUR' },
});

const started = (id = 'a', upsell?: string): PurchaseEvent => ({
  type: 'started',
  purchase: purchase(id, upsell),
});
const taken: PurchaseEvent = { type: 'sent', id: 'a', isAccepted: true };
const sent: PurchaseEvent = { type: 'sent', id: 'a', isAccepted: false };
const told = (status: 'FAILURE' | 'PENDING' | 'SUCCESS' | 'TIMEOUT' | 'UNKNOWN', id = 'a') =>
  ({ type: 'statusTold', id, answer: { status } }) as const;
const page: PurchaseEvent = { type: 'pageWanted', id: 'a', redirectionUrl: 'https://bank' };
const denials = Array.from({ length: MOST_DENIALS }, () => told('UNKNOWN'));
const silences = Array.from(
  { length: MOST_SILENCES },
  () => ({ type: 'statusMissed', id: 'a' }) as const,
);

/** Where the events lead, and what the app was told to do on the way. */
function play(...events: PurchaseEvent[]) {
  let state = initialPurchaseState;
  const done: string[] = [];
  for (const event of events) {
    const [next, ...effects] = step(state, event);
    state = next;
    done.push(...effects.map((effect) => ('status' in effect ? effect.status : effect.type)));
  }
  return { status: state.status, runs: state.running !== undefined, done };
}

test.each<[name: string, events: PurchaseEvent[], status: string, done: string[]]>([
  ['the wallet pays', [started()], 'PENDING', ['order', 'follow']],
  ['a card part of "0" is none', [started('a', '0')], 'PENDING', ['order', 'follow']],
  ['a card pays a part', [started('a', '10')], 'TOKEN_REQUEST', ['pay', 'follow']],
  ['a second press sends nothing', [started(), started()], 'PENDING', ['order', 'follow']],
  [
    'another order waits for the end of the first',
    [started(), started('b')],
    'PENDING',
    ['order', 'follow'],
  ],
  [
    'an order that has ended is not sent again',
    [started(), sent, told('SUCCESS'), started()],
    'SUCCESS',
    ['order', 'follow', 'complete', 'SUCCESS'],
  ],
  [
    'the verdict on another order is none',
    [started(), sent, told('FAILURE', 'b'), told('SUCCESS', 'b')],
    'PENDING',
    ['order', 'follow'],
  ],
  [
    'a failure counts once the request is answered',
    [started(), told('FAILURE')],
    'PENDING',
    ['order', 'follow'],
  ],
  [
    'it fails at the shop',
    [started(), sent, told('PENDING'), told('TIMEOUT')],
    'FAILED',
    ['order', 'follow', 'FAILED'],
  ],
  [
    'it never reached the gateway',
    [started(), sent, ...denials],
    'FAILED',
    ['order', 'follow', 'FAILED'],
  ],
  [
    'an order that the gateway knows is waited for',
    [started(), sent, told('PENDING'), ...denials, ...silences],
    'PENDING',
    ['order', 'follow'],
  ],
  [
    'so is one that it has taken, before it knows how it stands',
    [started(), taken, ...denials, ...silences],
    'PENDING',
    ['order', 'follow'],
  ],
  [
    'the gateway cannot be reached for a while',
    [started(), sent, ...silences.slice(1), told('SUCCESS')],
    'SUCCESS',
    ['order', 'follow', 'complete', 'SUCCESS'],
  ],
  [
    'the gateway cannot be reached at all',
    [started(), sent, ...silences],
    'FAILED',
    ['order', 'follow', 'FAILED'],
  ],
  [
    'the bank asks on its page, which opening the purchase again shows again',
    [started('a', '10'), page, started('a', '10')],
    '3DS',
    ['pay', 'follow', 'remember'],
  ],
  [
    'the user comes back from the bank, whose page is not to be shown again',
    [started('a', '10'), page, { type: 'pageLeft' }],
    'PENDING',
    ['pay', 'follow', 'remember', 'remember'],
  ],
  [
    'the bank refuses',
    [started('a', '10'), { type: 'refused', id: 'a', status: 'FAILED_PAYMENT' }],
    'FAILED_PAYMENT',
    ['pay', 'follow', 'FAILED_PAYMENT'],
  ],
])('%s', (_name, events, status, done) => {
  expect(play(...events)).toMatchObject({ status, done });
});

test('the orders are shown after a success, unless another purchase has begun', () => {
  const seen: PurchaseEvent = { type: 'successSeen', id: 'a' };
  const success = [started(), sent, told('SUCCESS')];
  expect(play(...success, seen)).toMatchObject({
    status: 'CONFIRM',
    done: expect.arrayContaining(['showPurchases']),
  });
  const next = play(...success, started('b'), seen);
  expect(next).toMatchObject({ status: 'PENDING', runs: true });
  expect(next.done).not.toContain('showPurchases');
  const nextFailed = play(
    ...success,
    started('b'),
    { type: 'sent', id: 'b', isAccepted: true },
    told('FAILURE', 'b'),
    seen,
  );
  expect(nextFailed.done).not.toContain('showPurchases');
});
