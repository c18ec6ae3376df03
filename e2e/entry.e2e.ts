import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';

import type { Page } from 'playwright-core';

import { control, newPhone, openApp, signIn, useSandbox } from './harness.ts';

const login = 'camille.morel';

useSandbox();
beforeEach(() => control.reset());

const welcome = (page: Page) => page.getByTestId('tivra-sign-in');
const home = (page: Page) => page.getByTestId('tivra-tab-bar');

async function signOut(page: Page): Promise<void> {
  await page.getByTestId('tivra-top-bar-account').click();
  await page.getByTestId('tivra-account-logout').click();
  await page.getByTestId('tivra-logout-modal-confirm').click();
  await welcome(page).waitFor();
}

async function countOpenings(route: string): Promise<number> {
  const entries = await control.received('analytics');
  return entries.filter(({ event }) => {
    const { service, kind, name } = event as Record<string, unknown>;
    return service === 'firebase' && kind === 'screen' && name === route;
  }).length;
}

/** Waits until the screen was opened this often, and then a while to catch one time too many. */
async function expectOpenings(page: Page, route: string, times: number): Promise<void> {
  for (let tries = 0; tries < 100 && (await countOpenings(route)) < times; tries += 1) {
    await page.waitForTimeout(100);
  }
  await page.waitForTimeout(1500);
  assert.equal(await countOpenings(route), times);
}

test('shows the onboarding and the notification prompt on the first visit only', async () => {
  const page = await openApp({ isFirstVisit: true });
  await page.getByTestId('tivra-on-boarding-screen-skip').click();
  await signIn(page, login);
  const prompt = page.getByTestId('tivra-notification-modal');
  await prompt.waitFor();
  await page.getByTestId('tivra-notification-modal-close').click();
  await prompt.waitFor({ state: 'hidden' });

  await page.reload();
  await home(page).waitFor();
  await page.waitForTimeout(1500);
  assert.equal(await prompt.count(), 0);
  await signOut(page);
  await page.reload();
  await welcome(page).waitFor();
  await page.waitForTimeout(1500);
  assert.ok(await welcome(page).isVisible(), 'no onboarding covers the welcome screen');
});

test('stays active in its tab after repeated reloads', async () => {
  const phone = await newPhone({ isFirstVisit: true });
  const page = await phone.newPage();
  await page.goto(`${control.url()}/hc/fr`);
  await page.goto(control.url());
  const onboarding = page.getByTestId('tivra-on-boarding-screen-skip');
  await onboarding.waitFor();
  for (let times = 0; times < 4; times += 1) await page.reload();
  await page.waitForTimeout(3000);
  await onboarding.waitFor();
});

test('signs in from the welcome screen while the app is still loading', async () => {
  const phone = await newPhone();
  const page = await phone.newPage();
  const { promise: released, resolve: release } = Promise.withResolvers<void>();
  await page.route('**/pages-*.js', async (route) => {
    await released;
    await route.continue();
  });
  await page.goto(control.url(), { waitUntil: 'commit' });
  const provider = page.waitForEvent('popup');
  await welcome(page).click();
  release();
  await (await provider).locator(`[data-login="${login}"]`).click();
  await home(page).waitFor();
});

test('registers the device once notifications are allowed', async () => {
  const page = await openApp({ isFirstVisit: true });
  await page.getByTestId('tivra-on-boarding-screen-skip').click();
  await signIn(page, login);
  const registration = page.waitForRequest((request) =>
    (request.postData() ?? '').includes('registerDevice'),
  );
  await page.getByTestId('tivra-notification-modal-authorize').click();
  await registration;
});

test('signs the greeted user in directly, and asks everyone else for an account', async () => {
  const page = await openApp();
  await signIn(page, login);
  await signOut(page);
  assert.match(await welcome(page).innerText(), new RegExp(`Shall we connect\\?\\s+${login}`));
  // The provider still has a session, and shows no page.
  await welcome(page).click();
  await signOut(page);
  await signIn(page, 'emma.janssens');
  await signOut(page);
  // A reload clears the greeting. Sign-in must then ask for an account, despite the provider's session.
  await page.reload();
  await signIn(page, 'lucas.roux');
  await page.getByTestId('tivra-top-bar-account').waitFor();

  const calls = await control.received('operation');
  const callers = calls.map(({ person }) => person).filter((person) => typeof person === 'string');
  assert.deepEqual([...new Set(callers)], ['camille', 'emma', 'lucas']);
});

test('shows an error if sign-in returns no refresh token', async () => {
  await control.identity({ isConsentNeeded: true });
  const page = await openApp();
  await signIn(page, login);
  await page.getByText('An error has occurred.').waitFor();
  assert.ok(await welcome(page).isVisible());
});

for (const os of ['ios', 'android'] as const) {
  test(`a notification that starts the app on ${os} opens its screen once`, async () => {
    const phone = await newPhone({ os });
    const page = await phone.newPage();
    const press = () => page.goto(`${control.url()}/?notification=purchases`);
    await press();
    await signIn(page, login);
    await expectOpenings(page, 'MyPurchases', 1);
    await press();
    await expectOpenings(page, 'MyPurchases', 2);
  });

  test(`an outdated app on ${os} shows only the update page`, async () => {
    await control.remoteConfig({ latestAppVersion: { version: '99.0.0' } });
    const page = await openApp({ os });
    const updatePage = page.getByTestId('tivra-update-version-screen');
    const store = page.waitForEvent('popup');
    await page.getByTestId('tivra-update-version-cta').click();
    assert.match((await store).url(), new RegExp(`/store/${os}$`));
    assert.ok(await updatePage.isVisible());
    assert.equal(await page.getByText('The app has closed.').count(), os === 'android' ? 1 : 0);

    await control.remoteConfig({ latestAppVersion: { version: '0.0.0' } });
    await updatePage.waitFor({ state: 'hidden' });
  });
}
