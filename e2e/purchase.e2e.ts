import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';

import type { Page } from 'playwright-core';

import { control, openApp, signIn, useSandbox, type PhoneOptions } from './harness.ts';

let phone: Page;

useSandbox();
beforeEach(() => control.reset());
afterEach(() => phone.context().close());

const wallet = (page: Page) => page.getByTestId('tivra-uikit-wallet-card').first();
const buy = (page: Page) => page.getByTestId('tivra-shop-offer-button');
const pending = (page: Page) => page.getByTestId('tivra-purchase-pending');
const cards = (page: Page) => page.getByTestId('tivra-purchases-list-item');
const failure = (page: Page) => page.getByTestId('tivra-generic-error');

const goBack = (page: Page) => page.getByTestId('tivra-uikit-back-header-touchable').last().click();

const press = (page: Page, digit: string) =>
  page.getByTestId('tivra-custom-keyboard-view').getByText(digit, { exact: true }).click();
const pressNext = (page: Page) => page.getByTestId('tivra-custom-keyboard-cta').click();
const submitButton = (page: Page) => page.getByTestId('tivra-summary-submit');

/** Signs in with 50 euros in the wallet, and prepares an order up to its confirmation. */
async function fillCart(options?: PhoneOptions, amount = '30'): Promise<Page> {
  phone = await openApp(options);
  await signIn(phone, 'lea.garnier');
  await wallet(phone).click();
  await phone.getByTestId('tivra-offerwall-thumbnail-101').click();
  await buy(phone).click();
  for (const digit of amount) await press(phone, digit);
  await pressNext(phone);
  await submitButton(phone).click();
  return phone;
}

const confirm = (page: Page) => page.getByRole('button', { name: 'Confirm', exact: true }).click();

async function countRequests(): Promise<number> {
  const calls = await control.received('operation');
  return calls.filter(({ operationName }) => operationName === 'asyncPurchase').length;
}

async function assertOrders(expected: { status: string; walletCents: number }[]): Promise<void> {
  const orders = await control.orders();
  assert.deepEqual(
    orders.map(({ status, walletCents }) => ({ status, walletCents })),
    expected,
  );
}

const expectedOrders = [{ status: 'SUCCESS', walletCents: 3000 }];

/** The new card is the first of the orders, and the wallet has been charged. */
async function assertBought(page: Page): Promise<void> {
  await cards(page).first().filter({ hasText: 'Lin & Lune' }).waitFor();
  await assertOrders(expectedOrders);
  assert.equal(await cards(page).count(), 1);
  await goBack(page);
  await wallet(page).filter({ hasText: '€20' }).waitFor();
}

test('buys a card once, even if "Confirm" is pressed repeatedly', async () => {
  const page = await fillCart();
  await page.getByRole('button', { name: 'Confirm', exact: true }).dblclick();
  await pending(page).waitFor();
  await page.getByTestId('tivra-purchase-success').locator('h1:focus').waitFor();
  await cards(page).first().click();
  await page.getByTestId('tivra-code-bar-image').waitFor();
  await page.getByTestId('tivra-purchases-tab-detail-go-back').last().click();
  await assertBought(page);
  assert.equal(await countRequests(), 1);
});

test('buys a card even if the response to its order is lost', async () => {
  const page = await fillCart();
  await control.fault({ target: 'asyncPurchase', action: 'cutAfter' });
  await confirm(page);
  await page.getByTestId('tivra-purchase-success').waitFor();
  await assertBought(page);
});

test('reports an order that never reached the gateway, and returns to the shop', async () => {
  const page = await fillCart();
  await control.fault({ target: 'asyncPurchase', action: 'cutBefore' });
  await confirm(page);
  await pending(page).waitFor();
  // The app keeps asking until the order can no longer arrive.
  await failure(page).getByText('Technical problem').waitFor({ timeout: 75_000 });
  await assertOrders([]);
  await failure(page).getByRole('button', { name: 'Back' }).click();
  await buy(page).waitFor();
  assert.equal(await pending(page).count(), 0);
  await goBack(page);
  await page.getByTestId('tivra-offerwall-thumbnail-101').waitFor();
});

test('blocks another order while one is pending, and does not navigate', async () => {
  await control.nextOrder({ durationMs: 6000 });
  const page = await fillCart({ os: 'android' });
  await confirm(page);
  await pending(page).waitFor();
  await page.locator('[aria-modal="true"]').waitFor({ state: 'detached' });
  await page.keyboard.press('Escape');
  await submitButton(page).waitFor();
  await page.keyboard.press('Escape');
  await page.getByTestId('tivra-custom-keyboard-tile-icon').click();
  await page.getByTestId('tivra-custom-keyboard-tile-icon').click();
  await press(page, '9');
  await pressNext(page);
  await page.getByText(/^You have an order in progress/).waitFor();
  assert.equal(await submitButton(page).isDisabled(), true);

  await page.getByText('Your order has been successfully placed!').waitFor();
  await page.waitForTimeout(5500);
  assert.equal(await submitButton(page).isEnabled(), true);
  await assertOrders(expectedOrders);
});

test('allows the same order again from the amount screen, without navigating away', async () => {
  const page = await fillCart({ os: 'android' }, '10');
  await confirm(page);
  const success = page.getByTestId('tivra-purchase-success');
  await success.waitFor();
  await page.keyboard.press('Escape');
  await submitButton(page).waitFor();
  await page.keyboard.press('Escape');
  await pressNext(page);
  await page.waitForTimeout(5500);
  await submitButton(page).click();
  await confirm(page);
  await success.waitFor();
  const expectedOrder = { status: 'SUCCESS', walletCents: 1000 };
  await assertOrders([expectedOrder, expectedOrder]);
});

test('shows the outcome of a pending purchase after a restart', async () => {
  await control.nextOrder({ durationMs: 6000 });
  const page = await fillCart();
  await confirm(page);
  await pending(page).waitFor();
  await page.reload();
  await pending(page).waitFor();
  await page.getByTestId('tivra-purchase-success').waitFor();
  await assertBought(page);
  assert.equal(await countRequests(), 1);
});

test('reports a failed order after leaving the screen, with details', async () => {
  await control.nextOrder({ durationMs: 4000, fails: true });
  const page = await fillCart();
  await confirm(page);
  await pending(page).waitFor();
  await page.getByTestId('tivra-component-close-button').click();
  await page.getByTestId('tivra-purchase-error-snackbar-cta').click();
  await failure(page).getByRole('button', { name: 'Back' }).click();
  await buy(page).waitFor();
  const [order] = await control.orders();
  assert.equal(order?.status, 'FAILURE');
});
