import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';

import type { Page } from 'playwright-core';

import { control, openApp, signIn, useSandbox } from './harness.ts';

let phone: Page;

useSandbox();
beforeEach(() => control.reset());
afterEach(() => phone.context().close());

async function openOrders(): Promise<Page> {
  phone = await openApp();
  await signIn(phone, 'camille.morel');
  await phone.getByTestId('tivra-top-bar-purchases').click();
  return phone;
}

const rows = (page: Page) => page.getByTestId('tivra-purchases-list-item');
const rowOf = (page: Page, shop: string) => rows(page).filter({ hasText: shop }).first();
const barcode = (page: Page) => page.getByTestId('tivra-code-bar-image');
const back = (page: Page) => page.getByTestId('tivra-purchases-tab-detail-go-back').last();

const isBright = (page: Page) =>
  page.evaluate(() => document.documentElement.dataset.brightness === '1');

async function scrollToEnd(page: Page, lastShop: string): Promise<void> {
  await rows(page).first().hover();
  const last = page.getByText(lastShop, { exact: true });
  for (let turns = 0; turns < 40 && !(await last.isVisible()); turns += 1) {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(50);
  }
  await last.waitFor();
}

test('loads older cards while scrolling', async () => {
  const page = await openOrders();
  await rowOf(page, 'Page Papaye').waitFor();
  assert.equal(await page.getByText('Cave Papillon').count(), 0);
  await scrollToEnd(page, 'Cave Papillon');
});

test('the barcode raises the screen brightness, and works offline', async () => {
  const page = await openOrders();
  await rowOf(page, 'Page Papaye').click();
  await barcode(page).waitFor();
  assert.equal(await isBright(page), true);

  await page.getByTestId('tivra-purchase-tab-in-shop-pdf-cta').click();
  await page.locator('iframe[title="PDF"]').waitFor();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await barcode(page).waitFor();
  assert.equal(await isBright(page), true);
  await back(page).click();
  await page.waitForFunction(() => document.documentElement.dataset.brightness === undefined);

  // The cache is persisted shortly after the last response.
  await page.waitForTimeout(1500);
  await page.context().route('**/gateway/graphql', (route) => route.abort());
  await page.reload();
  await page.getByTestId('tivra-top-bar-purchases').click();
  await rowOf(page, 'Page Papaye').click();
  await barcode(page).waitFor();
  await back(page).click();

  // Never opened before, so there is no barcode: the cashier types the number.
  await rowOf(page, 'Toupie Tournicote').click();
  await page.getByText(/^Card number: \d+$/).waitFor();
});

test('ignores a voucher that loads after its card was closed', async () => {
  const page = await openOrders();
  await rowOf(page, 'Page Papaye').click();
  await control.fault({ target: 'DownloadCardVoucher', action: 'delay', ms: 1000 });
  await page.getByTestId('tivra-purchase-tab-in-shop-pdf-cta').click();
  await back(page).click();
  await page.waitForTimeout(2000);
  assert.equal(await page.locator('iframe[title="PDF"]').count(), 0);
  assert.equal(await page.getByText('An error has occurred').count(), 0);
});

test('a failed load is not shown as an empty list', async () => {
  await control.fault({ target: 'purchasedCards', action: 'refuse', times: 0 });
  const page = await openOrders();
  const failure = page.getByTestId('tivra-load-error').first();
  await failure.waitFor();
  await control.reset();
  await failure.getByRole('button').click();
  await rowOf(page, 'Page Papaye').waitFor();
});

test('sends no codes to analytics', async () => {
  const page = await openOrders();
  await rowOf(page, 'Page Papaye').click();
  const [number = ''] = /\d{13}/.exec(await page.getByText(/^Card number: /).innerText()) ?? [];
  await page.getByTestId('tivra-purchase-tab-in-shop-pdf-cta').click();
  await page.locator('iframe[title="PDF"]').waitFor();
  // Analytics are sent when the page is idle.
  await page.waitForTimeout(1500);

  const events = JSON.stringify(await control.received('analytics'));
  assert.match(events, /viewMobileVoucher/);
  assert.match(events, /voucherPdfClicked/);
  assert.ok(number && !events.includes(number));
});
