import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';

import type { Page } from 'playwright-core';

import { type PhoneOptions, control, openApp, openLink, signIn, useSandbox } from './harness.ts';

let phone: Page;

useSandbox();
beforeEach(() => control.reset());
afterEach(() => phone.context().close());

async function openHome(login: string, options: PhoneOptions = {}): Promise<Page> {
  phone = await openApp(options);
  await signIn(phone, login);
  await phone.getByTestId('tivra-top-bar-account').waitFor();
  return phone;
}

const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

test('shows only the tabs a user has access to', async () => {
  const everything = await openHome('camille.morel');
  assert.equal(await everything.getByTestId('tivra-tab-bar').getByRole('button').count(), 4);
  await everything.context().close();

  const mealCardOnly = await openHome('noah.lambert');
  await title(mealCardOnly, 'Restaurant vouchers').waitFor();
  assert.equal(await mealCardOnly.getByTestId('tivra-tab-bar').count(), 0);
  assert.equal(await mealCardOnly.getByTestId('tivra-top-bar-purchases').count(), 0);
  await mealCardOnly.context().close();

  const nothing = await openHome('hugo.petit');
  await nothing.getByText("It's a bit empty here").waitFor();
});

test('toggles the maintenance page at runtime, without breaking back navigation', async () => {
  const page = await openHome('camille.morel', { os: 'android' });
  await control.remoteConfig({ apiHealth: { apiHaveProblem: true } });
  await page.getByTestId('tivra-generic-error').waitFor();
  assert.equal(await page.getByTestId('tivra-tab-bar').count(), 0);
  await page.getByTestId('tivra-top-bar-purchases').click();
  await title(page, 'My orders').waitFor();
  await page.keyboard.press('Escape');
  await title(page, 'My orders').waitFor({ state: 'detached' });
  await control.remoteConfig({ apiHealth: { apiHaveProblem: false } });
  await page.getByTestId('tivra-tab-bar').waitFor();
});

for (const os of ['ios', 'android'] as const) {
  test(`links open their screen once, on ${os}`, async () => {
    const page = await openHome('camille.morel', { os });
    for (const [link, name] of [
      ['vizozedu://purchases', 'My orders'],
      [`${control.url()}/services/gift/endowments/2`, 'Culture'],
      ['tivraappqa://discount', 'Discounts'],
    ] as const) {
      await openLink(page, link);
      await title(page, name).waitFor();
    }
    await openLink(page, 'https://elsewhere.example/services/gift/purchases');
    await openLink(page, 'javascript:document.body.remove()');
    await page.waitForTimeout(1500);
    assert.ok(await title(page, 'Discounts').isVisible());
    assert.equal(await page.getByTestId('tivra-tab-bar').count(), 1);
  });
}

test('ignores a meal card link for users without a card', async () => {
  phone = await openApp({ path: '/foodcard' });
  await signIn(phone, 'lea.garnier');
  await title(phone, 'Budgets').waitFor();
  await openLink(phone, 'vizozedu://foodTransactions');
  await openLink(phone, 'vizozedu://purchases');
  await title(phone, 'My orders').waitFor();
  await phone.getByRole('button', { name: 'Back' }).click();
  await title(phone, 'Budgets').waitFor();
});

test('a link that starts the app waits for the sign-in', async () => {
  phone = await openApp({ path: '/services/gift/purchases' });
  await signIn(phone, 'camille.morel');
  await title(phone, 'My orders').waitFor();
});

test('an invitation asks before signing out, then opens the sign-in page', async () => {
  const page = await openHome('camille.morel');
  const invitation = `${control.url()}/?invitation=a%2Fb&from=mail`;
  await openLink(page, invitation);
  await page.getByTestId('tivra-logout-modal-cancel').click();
  await openLink(page, 'vizozedu://purchases');
  await title(page, 'My orders').waitFor();

  const provider = page.waitForEvent('popup');
  await openLink(page, invitation);
  await page.getByTestId('tivra-logout-modal-confirm').click();
  const providerUrl = new URL((await provider).url());
  await (await provider).locator('[data-login="lea.garnier"]').click();
  await page.getByText('€50').first().waitFor();
  assert.match(providerUrl.pathname, /^\/identity\//);
  const entries = await control.received('identity');
  const signedIn = entries.filter(({ event }) => event === 'signIn').at(-1);
  assert.deepEqual(
    [signedIn?.person, (signedIn?.params as Record<string, string>).invitation],
    ['lea', 'a/b'],
  );
});

/** The message of a page that failed to load has no full stop. */
const offlineNotice = (page: Page) =>
  page.getByText('Internet connection problem.', { exact: true });

test('shows the offline notice only while offline', async () => {
  const page = await openHome('camille.morel');
  await page.context().setOffline(true);
  await offlineNotice(page).waitFor();
  await page.context().setOffline(false);
  await offlineNotice(page).waitFor({ state: 'detached' });
});

test('reloads failed pages once a Wi-Fi connection has internet access', async () => {
  const page = await openHome('camille.morel');
  await page.route('**/gateway/graphql', (route) => route.abort());
  await page.getByTestId('tivra-top-bar-purchases').click();
  await page.getByTestId('tivra-load-offline').last().waitFor();
  await offlineNotice(page).waitFor();
  await page.unroute('**/gateway/graphql');
  await page.getByTestId('tivra-purchases-list-item').first().waitFor();
  await offlineNotice(page).waitFor({ state: 'detached' });
});

test('the Android back button closes a menu or the keyboard before the screen', async () => {
  const page = await openHome('clara.dumont', { os: 'android' });
  await page.getByTestId('tivra-top-bar-purchases').click();
  const menu = page.getByRole('menu');
  await page.getByRole('button', { name: /^More/ }).first().click();
  await menu.waitFor();
  await page.keyboard.press('Escape');
  await menu.waitFor({ state: 'detached' });
  await title(page, 'My orders').waitFor();
  await page.keyboard.press('Escape');
  await title(page, 'Budgets').waitFor();

  await page.getByTestId('tivra-uikit-wallet-card').first().click();
  await page.getByText('Search...').click();
  const field = page.locator('input:visible');
  await field.fill('Lin');
  await page.keyboard.press('Escape');
  assert.equal(await field.inputValue(), 'Lin');
  await page.keyboard.press('Escape');
  await field.waitFor({ state: 'hidden' });
});

test("the browser's own back button leaves the screen, not the app", async () => {
  const page = await openHome('lea.garnier');
  await page.getByTestId('tivra-uikit-wallet-card').first().click();
  await page.getByTestId('tivra-offerwall-thumbnail-101').click();
  await page.getByTestId('tivra-shop-offer-button').click();
  await title(page, 'Choice of amount').waitFor();

  await page.goBack();
  await page.getByTestId('tivra-shop-offer-button').waitFor();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await title(page, 'Gifts').waitFor();
  await page.goBack();
  await title(page, 'Budgets').waitFor();
});
