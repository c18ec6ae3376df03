import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';

import type { Page } from 'playwright-core';

import { control, newPhone, openApp, openLink, signIn, useSandbox } from './harness.ts';

const login = 'camille.morel';

let phone: Page;

useSandbox();
beforeEach(() => control.reset());
afterEach(() => phone.context().close());

const home = (page: Page) => page.getByTestId('tivra-tab-bar');
const welcome = (page: Page) => page.getByTestId('tivra-sign-in');
const invite = (value: string) => `${control.url()}/?invitation=${value}`;

const choose = (provider: Page, person: string) =>
  provider.locator(`[data-login="${person}"]`).click();

async function pressSignIn(page: Page): Promise<Page> {
  const provider = page.waitForEvent('popup');
  await welcome(page).click();
  return provider;
}

async function signOut(page: Page): Promise<void> {
  await page.getByTestId('tivra-top-bar-account').click();
  await page.getByTestId('tivra-account-logout').click();
  await page.getByTestId('tivra-logout-modal-confirm').click();
  await welcome(page).waitFor();
}

/** The invitation and login that each sign-in was requested with, in order. */
async function readSignIns(): Promise<(string | undefined)[][]> {
  const entries = await control.received('identity');
  return entries
    .filter(({ event }) => event === 'signIn')
    .map(({ params }) => {
      const { invitation, login: asked } = params as Record<string, string | undefined>;
      return [invitation, asked];
    });
}

/** Keeps the app on its static welcome screen until the returned function is called. */
async function holdApp(path = ''): Promise<() => void> {
  phone = await (await newPhone()).newPage();
  const { promise: isDue, resolve: release } = Promise.withResolvers<void>();
  await phone.route('**/pages-*.js', async (route) => {
    await isDue;
    await route.continue();
  });
  await phone.goto(`${control.url()}/${path}`, { waitUntil: 'commit' });
  await welcome(phone).waitFor();
  return release;
}

test('sends the invitation even if sign-in is pressed while the app loads', async () => {
  const release = await holdApp(`?link=${encodeURIComponent(invite('first'))}`);
  const provider = phone.waitForEvent('popup');
  await welcome(phone).click();
  release();
  await choose(await provider, login);
  await home(phone).waitFor();

  await signOut(phone);
  await openLink(phone, invite('second'));
  await choose(await pressSignIn(phone), login);
  await home(phone).waitFor();
  await phone.waitForTimeout(1500);
  assert.equal(phone.context().pages().length, 1, 'no page opens again');
  assert.deepEqual(await readSignIns(), [
    ['first', undefined],
    ['second', undefined],
  ]);
});

test('defers an invitation while a sign-in page is open, and asks before signing out', async () => {
  phone = await openApp();
  const early = await pressSignIn(phone);
  await openLink(phone, invite('late'));
  await phone.waitForTimeout(1500);
  assert.equal(phone.context().pages().length, 2, 'the open page is left alone');
  await early.close();
  const invited = await pressSignIn(phone);
  assert.equal(phone.context().pages().length, 2);
  await invited.getByText('Activate your account').waitFor();
  await invited.locator('.cancel').click();
  await invited.waitForEvent('close');

  const other = await pressSignIn(phone);
  await openLink(phone, invite('latest'));
  await choose(other, login);
  const next = phone.waitForEvent('popup');
  await phone.getByTestId('tivra-logout-modal-confirm').click();
  await choose(await next, 'lea.garnier');
  await phone.getByText('€50').first().waitFor();
  assert.deepEqual(await readSignIns(), [
    [undefined, undefined],
    ['latest', undefined],
  ]);
});

test('a used invitation does not block the next sign-in', async () => {
  phone = await openApp();
  await signIn(phone, login);
  await signOut(phone);
  const open = async () => {
    const provider = phone.waitForEvent('popup');
    await openLink(phone, invite('once'));
    return provider;
  };
  await choose(await open(), login);
  await signOut(phone);
  const spent = await open();
  await spent.getByText('Link already used').waitFor();
  await spent.locator('.cancel').click();
  await spent.waitForEvent('close');
  await signIn(phone, 'emma.janssens');
  await home(phone).waitFor();
});

test('opens sign-in once for an early press', async () => {
  const release = await holdApp();
  const provider = phone.waitForEvent('popup');
  await welcome(phone).click();
  release();
  await choose(await provider, login);
  await home(phone).waitFor();
  await signOut(phone);
  await phone.waitForTimeout(1500);
  assert.equal(phone.context().pages().length, 1);
});

test('signs in if the app mounts during the press', async () => {
  const release = await holdApp();
  const box = await welcome(phone).boundingBox();
  assert.ok(box);
  await phone.mouse.move(box.x + 100, box.y + 20);
  await phone.mouse.down();
  release();
  // By now, the app's own welcome screen is rendered as well.
  await welcome(phone).nth(1).waitFor();
  const provider = phone.waitForEvent('popup');
  await phone.mouse.up();
  await choose(await provider, login);
  await home(phone).waitFor();
});

test('replaces the static welcome screen if another tab has signed in', async () => {
  const release = await holdApp();
  const other = await phone.context().newPage();
  await other.goto(control.url());
  await signIn(other, login);
  await home(other).waitFor();
  release();
  await home(phone).waitFor();
  assert.equal(await welcome(phone).count(), 0);
});

test('shows an error with a retry if the main bundle fails to load', async () => {
  phone = await (await newPhone()).newPage();
  await phone.route('**/pages-*.js', (route) => route.abort());
  await phone.goto(control.url());
  await phone.getByText('Internet connection problem').waitFor();
  await phone.unroute('**/pages-*.js');
  await phone.getByRole('button', { name: 'Try again' }).click();
  await signIn(phone, login);
  await home(phone).waitFor();
});

test('an open provider page does not block the next sign-in', async () => {
  await control.identity({ accessTokenTtl: 5 });
  phone = await openApp();
  const left = await pressSignIn(phone);
  const isLeft = left.waitForEvent('close');
  await phone.reload();
  await isLeft;
  await signIn(phone, login);
  await phone.getByTestId('tivra-top-bar-account').waitFor();
  await openLink(phone, 'vizozedu://profile/informations');
  const change = phone.waitForEvent('popup');
  await phone.getByRole('button', { name: /Phone number/ }).click();
  await (await change).locator('[name=phone]').waitFor();
  await control.endRefreshTokens();
  await welcome(phone).waitFor();
  await signIn(phone, 'lea.garnier');
  await phone.getByText('€50').first().waitFor();
  assert.equal(phone.context().pages().length, 1);
});

test('a deep link closes the open bottom sheet', async () => {
  phone = await openApp();
  await signIn(phone, login);
  await phone.getByTestId('tivra-top-bar-account').waitFor();
  await openLink(phone, 'vizozedu://foodcard');
  await phone.getByTestId('tivra-food-card-lock-unlock').click();
  const sheet = phone.getByRole('dialog');
  await sheet.waitFor();
  await openLink(phone, 'vizozedu://purchases');
  await phone.getByRole('heading', { name: 'My orders', exact: true }).waitFor();
  await sheet.waitFor({ state: 'detached' });

  // Except for the question about an invitation, which doesn't belong to the page.
  await openLink(phone, invite('late'));
  await phone.getByTestId('tivra-logout-modal-confirm').waitFor();
  await openLink(phone, 'vizozedu://foodcard');
  await phone.getByTestId('tivra-food-card-lock-unlock').waitFor();
  await phone.getByTestId('tivra-logout-modal-cancel').click();
  await phone.getByTestId('tivra-food-card-lock-unlock').click();
});
