/*
 * Tests the gateway through real HTTP requests to a local server. One server lives for the whole
 * run, while each test gets a new gateway with fresh accounts, a clock that it moves by hand and a
 * fault that it can switch on. The helpers send GraphQL operations as a named person and read back
 * balance, cards and order status. Most scenarios place an order, move the clock, then check that
 * the money and the cards agree with the status.
 */
import { createServer, request as open, type IncomingMessage, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

import type { Fault } from '../control/faults.ts';
import { createGateway, type Gateway } from './gateway.ts';

/**
 * The gateway reads this through a closure, so assigning a later time ages the orders without any
 * waiting.
 */
let now: number;
/**
 * Returned for each operation, whatever its `target`, until a test clears it.
 */
let fault: Fault | undefined;
let gateway: Gateway;
let server: Server;
let baseUrl: string;

beforeAll(async () => {
  // Looks up `gateway` on every request, which is why `beforeEach` can replace it while the server
  // keeps running.
  server = createServer((request, response) => void gateway.handle(request, response));
  // Port 0 lets the system pick a free port. The port is known only once the server listens, so
  // `baseUrl` is set after this.
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  baseUrl = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

beforeEach(() => {
  // Must come before `createGateway`, which reads the clock at once to date the catalogue and the
  // accounts.
  now = Date.parse('2026-06-10T10:00:00Z');
  fault = undefined;
  gateway = createGateway({
    baseUrl,
    now: () => now,
    // The token is simply the person's id; an empty one becomes null and counts as not signed in.
    verifyAccessToken: async (token) => token || null,
    takeFault: () => fault,
  });
});

afterAll(() => {
  // `close` waits for open connections to end, so they are dropped first.
  server.closeAllConnections();
  return new Promise((done) => server.close(done));
});

/** In the app's Jest environment, `fetch` reaches no server. */
function send(url: string, headers: Record<string, string>, body: string) {
  // Resolves only once the whole body has arrived. A connection that breaks halfway rejects
  // through the response's `error` event, which the tests of cut connections depend on.
  return new Promise<{ response: IncomingMessage; text: string }>((resolve, reject) => {
    const request = open(url, { method: 'POST', headers }, (response) => {
      let text = '';
      // Decoding on the stream keeps characters intact when their bytes are split between two
      // chunks.
      response.setEncoding('utf8').on('data', (part) => (text += part));
      response.on('end', () => resolve({ response, text })).on('error', reject);
    });
    request.on('error', reject).end(body);
  });
}

/**
 * Returns the parsed answer with both `data` and `errors`, so that tests can inspect refusals as
 * well.
 */
async function sendQuery(person: string, query: string, variables: object = {}) {
  const { text } = await send(
    `${baseUrl}/gateway/graphql`,
    { 'content-type': 'application/json', authorization: `Bearer ${person}` },
    JSON.stringify({ query, variables }),
  );
  return JSON.parse(text);
}

const euros = (value: number) => ({ value: String(value), currency: 'EUR' });

/**
 * The article code is built from `shopId`. Replacing only `shopId` afterwards gives an order whose
 * article belongs to another shop.
 */
const order = (id: string, amount: number, shopId = 101) => ({
  id,
  shopId,
  walletId: 1,
  articles: [{ code: `${shopId}-any`, amount: euros(amount) }],
});

/**
 * A refusal answers with `code` and an accepted order with `cartUuid`, which equals the id sent in
 * the order.
 */
const purchase = `mutation asyncPurchase($request: ProposalPurchaseRequest!) {
  proposalPurchase(request: $request) {
    ... on GiftError { code }
    ... on PurchaseResponse { cartUuid }
  }
}`;

const payment = `mutation makePaymentWithCard($request: BeneficiaryPaymentRequest!) {
  beneficiaryPayment(request: $request) { hostedPaymentUrl paid }
}`;

const buy = (person: string, request: object) => sendQuery(person, purchase, { request });

/**
 * `hostUrl` and `returnPath` together form the address to which the bank's page sends the user
 * back.
 */
const pay = (person: string, proposal: object, token: string) =>
  sendQuery(person, payment, {
    request: { proposal, token, hostUrl: baseUrl, returnPath: '/payment' },
  });

/**
 * Looks at the first endowment only, so it suits people whose wallet of interest comes first.
 * `newest` is undefined as long as there are no cards.
 */
async function readHoldings(person: string) {
  const { data } = await sendQuery(
    person,
    `{ authenticatedUser {
      endowments { id remainingAmount { value } }
      purchasedCards(request: { pageIndex: 0, pageSize: 8 }) { totalItems items { price { value } } }
    } }`,
  );
  const { endowments, purchasedCards } = data.authenticatedUser;
  return {
    balance: endowments[0].remainingAmount?.value,
    cards: purchasedCards.totalItems,
    newest: purchasedCards.items[0]?.price.value,
  };
}

/**
 * Asking for the status also moves orders forward, because the gateway settles due orders before
 * it executes an operation.
 */
const statusOf = async (person: string, cartUuid: string) => {
  const { data } = await sendQuery(
    person,
    'query ($cartUuid: ID!) { purchaseStatus(cartUuid: $cartUuid) { status error { code } } }',
    { cartUuid },
  );
  return data.purchaseStatus;
};

// The wallet starts at 50, so one charge of 30 leaves 20, where a second one could not be covered.
// The money leaves at once, but the card appears only when the order is settled.
test('charges a repeated order once and creates one card', async () => {
  await buy('lea', order('first', 30));
  await buy('lea', order('first', 30));
  expect(await statusOf('lea', 'first')).toEqual({ status: 'PENDING', error: null });
  expect(await readHoldings('lea')).toEqual({ balance: '20', cards: 0, newest: undefined });

  // Three seconds exceed the 2.5 seconds that an order takes by default.
  now += 3_000;
  // Repeating the order after its completion must not create a second card either.
  await buy('lea', order('first', 30));
  expect(await statusOf('lea', 'first')).toEqual({ status: 'SUCCESS', error: null });
  expect(await readHoldings('lea')).toEqual({ balance: '20', cards: 1, newest: '30' });
});

// The limits are tested just outside the wallet's balance of 50 and with an amount of 1. The third
// case keeps the article `101-any` but names shop 104.
test.each([
  ['exceeds the wallet balance', order('bad', 51), 17014],
  ['is below the shop’s minimum', order('bad', 1), 17012],
  ['contains an article of another shop', { ...order('bad', 10), shopId: 104 }, 17010],
  ['is for a shop that is out of stock', order('bad', 10, 130), 17013],
])('refuses an order that %s, without charging', async (_case, request, code) => {
  const { data } = await buy('lea', request);
  // The mutation gives the code as a string, the status query below as a number.
  expect(data.proposalPurchase.code).toBe(String(code));
  expect(await statusOf('lea', 'bad')).toEqual({ status: 'FAILURE', error: { code } });
  expect(await readHoldings('lea')).toMatchObject({ balance: '50', cards: 0 });
});

test('refuses a second order while one is pending, and refunds a failed one', async () => {
  // Applies to the next order only: it stays pending for ten seconds and then fails.
  gateway.commands['gateway/next-order']?.({ fails: true, durationMs: 10_000 });
  await buy('lea', order('first', 10));
  expect((await buy('lea', order('second', 10))).data.proposalPurchase.code).toBe('17005');

  // Once the first order has failed, its 10 euros are back and a new order is accepted again.
  now += 10_000;
  expect(await statusOf('lea', 'first')).toMatchObject({ status: 'FAILURE' });
  expect(await readHoldings('lea')).toMatchObject({ balance: '50', cards: 0 });
  expect((await buy('lea', order('third', 10))).data.proposalPurchase.cartUuid).toBe('third');
});

// Of the 80 euros, the wallet gives its 50 and the bank card the other 30. The card is there
// without moving the clock.
test('a bank card pays what the wallet does not cover', async () => {
  const { data } = await pay('lea', order('mixed', 80), 'tok_1001_x');
  expect(data.beneficiaryPayment).toEqual({ hostedPaymentUrl: null, paid: true });
  expect(await readHoldings('lea')).toEqual({ balance: '0', cards: 1, newest: '80' });
});

test('a refused card leaves the wallet as it was', async () => {
  const { data } = await pay('lea', order('mixed', 80), 'tok_4004_x');
  expect(data.beneficiaryPayment.paid).toBe(false);
  expect(await readHoldings('lea')).toMatchObject({ balance: '50', cards: 0 });
});

test.each([
  ['confirm', 'SUCCESS', '0'],
  ['refuse', 'FAILURE', '50'],
])('the bank’s page: %s ends in %s', async (choice, status, balance) => {
  const { data } = await pay('lea', order('secure', 80), 'tok_3003_x');
  // A minute is far longer than an order normally takes, yet this one stays pending because the
  // bank's page has not been answered.
  now += 60_000;
  expect(await statusOf('lea', 'secure')).toMatchObject({ status: 'PENDING' });

  const page = await send(data.beneficiaryPayment.hostedPaymentUrl, {}, `answer=${choice}`);
  expect(page.response.headers.location).toBe(`${baseUrl}/payment`);
  // The answer does not complete the order by itself; the usual processing time still has to pass.
  now += 3_000;
  expect(await statusOf('lea', 'secure')).toMatchObject({ status });
  expect(await readHoldings('lea')).toMatchObject({ balance });
});

test('an unconfirmed payment times out and is refunded', async () => {
  await pay('lea', order('secure', 80), 'tok_3003_x');
  // Five minutes without an answer end the payment, whereas the single minute in the test above
  // does not.
  now += 5 * 60_000;
  expect(await statusOf('lea', 'secure')).toMatchObject({ status: 'TIMEOUT' });
  expect(await readHoldings('lea')).toMatchObject({ balance: '50', cards: 0 });
});

// The client sees the same broken connection in both cases. Only the balance tells them apart: 50
// if the order never ran, 20 if it was charged.
test.each([
  ['before the gateway acts', 'cutBefore', '50'],
  ['after the gateway has acted', 'cutAfter', '20'],
] as const)('a connection cut %s', async (_case, action, balance) => {
  fault = { target: 'asyncPurchase', action };
  await expect(buy('lea', order('lost', 30))).rejects.toThrow();
  // The fault would also cut the query that reads the holdings, so it has to be cleared first.
  fault = undefined;
  expect(await readHoldings('lea')).toMatchObject({ balance });
});

test('rejects reads without a valid token, or of another user’s data', async () => {
  const anonymous = await sendQuery('', '{ authenticatedUser { id } }');
  expect(anonymous.errors[0].extensions.code).toBe('UNAUTHENTICATED');

  const forbidden = await sendQuery(
    'lea',
    '{ foodBalance(beneficiaryId: "camille") { isNonWorkingDay } }',
  );
  expect(forbidden.errors[0].extensions.errorType).toBe('PERMISSION_DENIED');
  await buy('camille', order('hers', 20));
  // Somebody else's order reads as `UNKNOWN` rather than as an error.
  expect(await statusOf('lea', 'hers')).toMatchObject({ status: 'UNKNOWN' });
});

test.each([
  ['camille', ['food', 'benefits', 'discount', 'grants']],
  ['lea', ['benefits']],
  ['noah', ['food']],
  ['ines', ['grants']],
  ['thomas', ['food', 'benefits', 'discount', 'grants']],
  ['emma', ['benefits', 'discount', 'grants']],
  ['sofia', ['benefits']],
  ['lucas', ['benefits']],
  ['hugo', []],
])('%s has %j', async (person, expected) => {
  const { data } = await sendQuery(
    person,
    `{ authenticatedUser {
      foodIsUserWalletExists
      endowments { wallet { distributionAvailable } }
      allOrganizationSpecificData { organization { isModuleSubscribed(moduleCode: "gestion") } }
    } }`,
  );
  const user = data.authenticatedUser;
  // True counts as benefits and false as a discount wallet; null counts as neither, which is why
  // both values are looked up explicitly.
  const available: (boolean | null)[] = user.endowments.map(
    (endowment: { wallet: { distributionAvailable: boolean | null } }) =>
      endowment.wallet.distributionAvailable,
  );
  const modules: { organization: { isModuleSubscribed: boolean } }[] =
    user.allOrganizationSpecificData;
  const has = {
    food: user.foodIsUserWalletExists,
    benefits: available.includes(true),
    discount: available.includes(false),
    grants: modules.some(({ organization }) => organization.isModuleSubscribed),
  };
  // Names come out in the order of the keys in `has`, so the expected lists must follow that order
  // too.
  expect(Object.entries(has).flatMap(([name, isThere]) => (isThere ? [name] : []))).toEqual(
    expected,
  );
});
