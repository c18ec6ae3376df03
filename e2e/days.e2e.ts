import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';

import type { Page } from 'playwright-core';

import { control, openApp, sendToBackgroundFor, signIn, useSandbox } from './harness.ts';

let phone: Page;

useSandbox();
beforeEach(() => control.reset());
afterEach(() => phone.context().close());

async function openHome(): Promise<Page> {
  phone = await openApp({ hasFakeClock: true });
  await signIn(phone, 'camille.morel');
  await tab(phone, 'Budgets').waitFor();
  return phone;
}

const tab = (page: Page, name: string) =>
  page.getByTestId('tivra-tab-bar').getByRole('button', { name });
const expiry = (page: Page, days: number) =>
  page.getByText(`Next expiration: ${days} ${days === 1 ? 'day' : 'days'}`);

const readOperations = async () =>
  (await control.received('operation')).map(({ operationName }) => String(operationName));

/** The operations that the app sends during `act` and shortly after. */
async function readOperationsDuring(page: Page, act: () => Promise<void>): Promise<string[]> {
  await page.waitForTimeout(1500);
  const before = await readOperations();
  await act();
  await page.waitForTimeout(1500);
  return (await readOperations()).slice(before.length).sort();
}

test('updates expiry dates as days pass, even if the gateway is unreachable', async () => {
  const page = await openHome();
  await tab(page, 'Budgets').click();
  await expiry(page, 23).waitFor();
  await page.getByRole('tab', { name: 'History' }).click();
  const amount = page.getByTestId('tivra-received-amount-card-container').first();
  await amount.getByText('Active').waitFor();

  await page.context().route('**/gateway/graphql', (route) => route.abort());
  await sendToBackgroundFor(page, { days: 30 });
  await amount.getByText('Expired', { exact: true }).waitFor();
  await page.getByRole('tab', { name: 'Budgets' }).click();
  await page.getByTestId('tivra-uikit-wallet-card').filter({ visible: true }).first().waitFor();
  const expired = page.getByText(/^Next expiration: [78] days/);
  assert.equal(await expired.count(), 0, 'expired amounts are not the next to expire');
  await page.context().unroute('**/gateway/graphql');
});

test('refetches the meal card after 5 min in the background, all visible data after 1 h', async () => {
  const page = await openHome();
  const mealCard = ['foodBalance', 'foodCustomerCards', 'getTransactions'];
  assert.deepEqual(
    await readOperationsDuring(page, () => sendToBackgroundFor(page, { minutes: 5 })),
    mealCard,
  );
  for (const duration of [{ hours: 1 }, { days: 1 }]) {
    const operations = await readOperationsDuring(page, () => sendToBackgroundFor(page, duration));
    for (const name of ['getCurrentUserEndowment', 'isModuleSubscribed', ...mealCard]) {
      assert.equal(
        operations.filter((operation) => operation === name).length,
        1,
        `${name} in ${operations}`,
      );
    }
  }
});

test('shows the "Requests" tab only while the employer offers grants', async () => {
  let hasModules = false;
  phone = await openApp({ hasFakeClock: true });
  await phone.route('**/gateway/graphql', async (route) => {
    const response = await route.fetch();
    const text = (await response.text()).replaceAll(
      /"isModuleSubscribed":\w+/g,
      `"isModuleSubscribed":${hasModules}`,
    );
    await route.fulfill({ response, body: text });
  });
  await signIn(phone, 'camille.morel');
  await tab(phone, 'Budgets').waitFor();
  assert.equal(await tab(phone, 'Requests').count(), 0);

  hasModules = true;
  await sendToBackgroundFor(phone, { hours: 2 });
  await tab(phone, 'Requests').waitFor();
  await phone.waitForTimeout(1500);
  hasModules = false;
  await phone.reload();
  await tab(phone, 'Budgets').waitFor();
  await tab(phone, 'Requests').waitFor({ state: 'detached' });
});

test('retries failed queries when the app returns to the foreground', async () => {
  const page = await openHome();
  const offline = page.getByTestId('tivra-load-offline').first();
  await tab(page, 'Budgets').click();
  for (const [opener, content] of [
    [page.getByTestId('tivra-top-bar-purchases'), page.getByTestId('tivra-purchases-list-item')],
    [page.getByText(/^Next expiration/), page.getByTestId('tivra-flatList-offerwall')],
  ] as const) {
    await page.route('**/gateway/graphql', (route) => route.abort());
    await opener.first().click();
    await offline.waitFor();
    await page.unroute('**/gateway/graphql');
    await sendToBackgroundFor(page, { minutes: 1 });
    await content.first().waitFor();
    await page.goBack();
  }
});
