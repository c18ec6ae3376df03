import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';

import type { Page } from 'playwright-core';

import { control, openApp, signIn, useSandbox } from './harness.ts';

const login = 'camille.morel';

let phone: Page;

useSandbox();
beforeEach(() => control.reset());
// An open page would keep refreshing its session.
afterEach(() => phone.context().close());

const home = (page: Page) => page.getByTestId('tivra-tab-bar');
const welcome = (page: Page) => page.getByTestId('tivra-sign-in');

async function openWelcome(): Promise<Page> {
  phone = await openApp();
  return phone;
}

async function openHome(): Promise<Page> {
  const page = await openWelcome();
  await signIn(page, login);
  await home(page).waitFor();
  return page;
}

const allowPush = (page: Page) =>
  page.evaluate(() => localStorage.setItem('tivra.permission.push', 'authorized'));

async function confirmSignOut(page: Page): Promise<void> {
  await page.getByTestId('tivra-top-bar-account').click();
  await page.getByTestId('tivra-account-logout').click();
  await page.getByTestId('tivra-logout-modal-confirm').click();
}

async function signOut(page: Page): Promise<void> {
  await confirmSignOut(page);
  await welcome(page).waitFor();
}

/** Everything that the app stores in the browser, as a single string. */
function readStores(page: Page): Promise<string> {
  return page.evaluate(async () => {
    const databases = await indexedDB.databases();
    const rows = databases.map(
      ({ name = '' }) =>
        new Promise<unknown>((resolve, reject) => {
          const opening = indexedDB.open(name);
          opening.onerror = () => reject(opening.error);
          opening.onsuccess = () => {
            const table = opening.result.transaction('rows').objectStore('rows');
            const reading = table.getAll();
            reading.onsuccess = () => resolve(reading.result);
          };
        }),
    );
    return JSON.stringify([{ ...localStorage }, { ...sessionStorage }, await Promise.all(rows)]);
  });
}

async function waitUntil(isTrue: () => Promise<boolean>, description: string): Promise<void> {
  const deadline = Date.now() + 15_000;
  while (!(await isTrue())) {
    assert.ok(Date.now() < deadline, `Timed out waiting for "${description}"`);
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
}

async function countCalls(kind: string, name: string): Promise<number> {
  const entries = await control.received(kind);
  return entries.filter((entry) => Object.values(entry).includes(name)).length;
}

async function countAnalytics(pattern: RegExp): Promise<number> {
  const events = (await control.received('analytics')).map(({ event }) => JSON.stringify(event));
  return events.filter((event) => pattern.test(event)).length;
}

/** Analytics are reset once per sign-out. */
const countResets = () => countAnalytics(/amplitude.*"reset"/);

test('restores the session offline, and deletes all user data on sign-out', async () => {
  const page = await openWelcome();
  await allowPush(page);
  await signIn(page, login);
  await home(page).waitFor();
  await waitUntil(async () => (await readStores(page)).includes(login), 'the user is stored');

  // Offline, except for the app's own files, which are installed on a phone.
  await page.route(/\/(gateway|identity|analytics|remote-config)/, (route) => route.abort());
  await page.reload();
  await home(page).waitFor();
  await page.unroute(/\/(gateway|identity|analytics|remote-config)/);

  await signOut(page);
  await page.waitForTimeout(1500);
  const stores = await readStores(page);
  for (const trace of [login, 'Camille', 'OPENIDCONNECT']) {
    assert.ok(!stores.includes(trace), `"${trace}" is still stored: ${stores}`);
  }
  const unregisteredBy = (await control.received('operation'))
    .filter(({ operationName }) => operationName === 'unregisterDevice')
    .map(({ person }) => person);
  assert.ok(unregisteredBy.includes('camille'), `Unregistered by: ${unregisteredBy}`);
  const tokens = await control.validTokens();
  assert.deepEqual(
    tokens.filter(({ kind }) => kind === 'RefreshToken'),
    [],
  );
  await page.reload();
  await welcome(page).waitFor();
});

test('finishes an interrupted sign-out on the next start', async () => {
  const page = await openWelcome();
  await allowPush(page);
  await signIn(page, login);
  await home(page).waitFor();
  await waitUntil(async () => (await readStores(page)).includes(login), 'the user is stored');
  await control.fault({ target: 'unregisterDevice', action: 'delay', ms: 5000 });
  await confirmSignOut(page);
  await page.reload();
  await welcome(page).waitFor();
  // The static welcome screen shows immediately, while the app is still starting.
  await waitUntil(async () => !(await readStores(page)).includes(login), 'the user is deleted');
});

test('runs in one tab only, and says so in the other', async () => {
  const page = await openHome();
  const otherTab = await page.context().newPage();
  await otherTab.goto(control.url());
  await home(otherTab).waitFor();
  await page.getByRole('button', { name: 'Open it here' }).click();
  await home(page).waitFor();
  await otherTab.getByText('Tivra is open in another tab.').waitFor();
});

test('does not identify a user to analytics if they sign out while data loads', async () => {
  const page = await openHome();
  await waitUntil(async () => (await readStores(page)).includes(login), 'the user is stored');
  await control.fault({ target: 'getCurrentUser', action: 'delay', ms: 5000, times: 0 });
  await page.reload();
  await signOut(page);
  await page.waitForTimeout(5000);
  assert.equal(await countAnalytics(/amplitude.*"identify"/), 1, 'only the first sign-in');
});

test('refreshes an expiring token before the next request', async () => {
  await control.identity({ accessTokenTtl: 9 });
  await openHome();
  const calls = await control.received();
  const firstOperation = calls.findIndex(({ kind, person }) => kind === 'operation' && person);
  const tokensBefore = calls.slice(0, firstOperation).filter(({ event }) => event === 'token');
  assert.ok(tokensBefore.length >= 2, 'one token from the sign-in, another before the request');
});

test('refreshes a rejected token once, and retries the request only once', async () => {
  const page = await openWelcome();
  await allowPush(page);
  await control.fault({
    target: 'registerDevice',
    action: 'refuse',
    code: 'UNAUTHENTICATED',
    times: 0,
  });
  await signIn(page, login);
  await home(page).waitFor();
  await waitUntil(async () => (await countCalls('operation', 'registerDevice')) >= 2, 'two calls');
  await page.waitForTimeout(1500);
  assert.equal(await countCalls('operation', 'registerDevice'), 2);
  assert.equal(await countCalls('identity', 'token'), 2, 'one sign-in and one refresh');
});

test('replaces an expired access token on the next start', async () => {
  const page = await openHome();
  await control.expireAccessTokens();
  const callsBefore = await countCalls('operation', 'camille');
  await page.reload();
  const isRecognised = async () => (await countCalls('operation', 'camille')) > callsBefore;
  await waitUntil(isRecognised, 'the user is recognised');
  assert.equal(await welcome(page).count(), 0);
});

for (const fault of [
  { what: 'hangs', action: 'delay', ms: 20_000 },
  { what: 'is down', action: 'refuse', status: 503 },
] as const) {
  test(`keeps the session if the provider ${fault.what}`, async () => {
    await control.identity({ accessTokenTtl: 5 });
    const page = await openHome();
    // Both the app's start and the restored connection request a new token.
    await control.fault({ target: '/identity/token', times: 2, ...fault });
    await page.reload();
    await page.getByTestId('tivra-top-bar-account').waitFor();
    assert.equal(await welcome(page).count(), 0);
  });
}

test('stays signed in if the app is closed during a token refresh', async () => {
  await control.identity({ accessTokenTtl: 5 });
  const page = await openHome();
  const tokensBefore = await countCalls('identity', 'token');
  await control.fault({ target: '/identity/token', action: 'cutAfter' });
  await page.reload();
  await waitUntil(async () => (await countCalls('identity', 'token')) > tokensBefore, 'new tokens');
  await control.liftFault('/identity/token');
  await page.reload();
  const hasNewToken = async () =>
    (await control.validTokens()).filter(({ kind }) => kind === 'RefreshToken').length > 2;
  await waitUntil(hasNewToken, 'a new refresh token');
  assert.equal(await welcome(page).count(), 0);
});

test('a rejected refresh token signs out, once', async () => {
  await control.identity({ accessTokenTtl: 5 });
  const page = await openHome();
  const resetsBefore = await countResets();
  await control.revokeRefreshTokens();
  await welcome(page).waitFor();
  await page.waitForTimeout(1500);
  assert.equal(await countResets(), resetsBefore + 1);
});

test('treats a corrupt cache as empty', async () => {
  const page = await openHome();
  await waitUntil(async () => (await readStores(page)).includes(login), 'the user is stored');
  await page.goto(`${control.url()}/identity/.well-known/openid-configuration`);
  await page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        const opening = indexedDB.open('tivra-gateway');
        opening.onsuccess = () => {
          const transaction = opening.result.transaction('rows', 'readwrite');
          transaction.objectStore('rows').put('{"authenticatedUser', 'ROOT_QUERY');
          transaction.oncomplete = () => resolve();
        };
      }),
  );
  await page.goto(control.url());
  await home(page).waitFor();
});
