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
const invitationLink = (value: string) => `${control.url()}/?invitation=${value}`;

const choosePerson = (provider: Page, person: string) =>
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
      const { invitation, login: requestedLogin } = params as Record<string, string | undefined>;
      return [invitation, requestedLogin];
    });
}

/** Keeps the app on its static welcome screen until the returned function is called. */
async function delayMainBundle(path = ''): Promise<() => void> {
  phone = await (await newPhone()).newPage();
  const { promise: released, resolve: release } = Promise.withResolvers<void>();
  await phone.route('**/pages-*.js', async (route) => {
    await released;
    await route.continue();
  });
  await phone.goto(`${control.url()}/${path}`, { waitUntil: 'commit' });
  await welcome(phone).waitFor();
  return release;
}

test('sends the invitation even if sign-in is pressed while the app loads', async () => {
  const release = await delayMainBundle(`?link=${encodeURIComponent(invitationLink('first'))}`);
  const provider = phone.waitForEvent('popup');
  await welcome(phone).click();
  release();
  await choosePerson(await provider, login);
  await home(phone).waitFor();

  await signOut(phone);
  await openLink(phone, invitationLink('second'));
  await choosePerson(await pressSignIn(phone), login);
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
  const firstProvider = await pressSignIn(phone);
  await openLink(phone, invitationLink('late'));
  await phone.waitForTimeout(1500);
  assert.equal(phone.context().pages().length, 2, 'the open page is left alone');
  await firstProvider.close();
  const secondProvider = await pressSignIn(phone);
  assert.equal(phone.context().pages().length, 2);
  await secondProvider.getByText('Activate your account').waitFor();
  await secondProvider.locator('.cancel').click();
  await secondProvider.waitForEvent('close');

  const thirdProvider = await pressSignIn(phone);
  await openLink(phone, invitationLink('latest'));
  await choosePerson(thirdProvider, login);
  const fourthProvider = phone.waitForEvent('popup');
  await phone.getByTestId('tivra-logout-modal-confirm').click();
  await choosePerson(await fourthProvider, 'lea.garnier');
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
  const openInvitation = async () => {
    const provider = phone.waitForEvent('popup');
    await openLink(phone, invitationLink('once'));
    return provider;
  };
  await choosePerson(await openInvitation(), login);
  await signOut(phone);
  const usedLinkPage = await openInvitation();
  await usedLinkPage.getByText('Link already used').waitFor();
  await usedLinkPage.locator('.cancel').click();
  await usedLinkPage.waitForEvent('close');
  await signIn(phone, 'emma.janssens');
  await home(phone).waitFor();
});

test('opens one sign-in page if the button is pressed while the app loads', async () => {
  const release = await delayMainBundle();
  const provider = phone.waitForEvent('popup');
  await welcome(phone).click();
  release();
  await choosePerson(await provider, login);
  await home(phone).waitFor();
  await signOut(phone);
  await phone.waitForTimeout(1500);
  assert.equal(phone.context().pages().length, 1);
});

test('signs in if the app mounts during the press', async () => {
  const release = await delayMainBundle();
  const box = await welcome(phone).boundingBox();
  assert.ok(box);
  await phone.mouse.move(box.x + 100, box.y + 20);
  await phone.mouse.down();
  release();
  // By now, the app's own welcome screen is rendered as well.
  await welcome(phone).nth(1).waitFor();
  const provider = phone.waitForEvent('popup');
  await phone.mouse.up();
  await choosePerson(await provider, login);
  await home(phone).waitFor();
});

test('replaces the static welcome screen if another tab has signed in', async () => {
  const release = await delayMainBundle();
  const otherTab = await phone.context().newPage();
  await otherTab.goto(control.url());
  await signIn(otherTab, login);
  await home(otherTab).waitFor();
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
  const abandonedProvider = await pressSignIn(phone);
  const closed = abandonedProvider.waitForEvent('close');
  await phone.reload();
  await closed;
  await signIn(phone, login);
  await phone.getByTestId('tivra-top-bar-account').waitFor();
  await openLink(phone, 'vizozedu://profile/informations');
  const changePage = phone.waitForEvent('popup');
  await phone.getByRole('button', { name: /Phone number/ }).click();
  await (await changePage).locator('[name=phone]').waitFor();
  await control.revokeRefreshTokens();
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
  await openLink(phone, invitationLink('late'));
  await phone.getByTestId('tivra-logout-modal-confirm').waitFor();
  await openLink(phone, 'vizozedu://foodcard');
  await phone.getByTestId('tivra-food-card-lock-unlock').waitFor();
  await phone.getByTestId('tivra-logout-modal-cancel').click();
  await phone.getByTestId('tivra-food-card-lock-unlock').click();
});
