import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';

import type { Page } from 'playwright-core';

import { control, openApp, openLink, signIn, useSandbox, type PhoneOptions } from './harness.ts';

let phone: Page;

useSandbox();
beforeEach(() => control.reset());
afterEach(() => phone.context().close());

const button = (name: string) => phone.getByRole('button', { name, exact: true });
const success = () => phone.getByTestId('tivra-purchase-success');
const bank = (label: string) => phone.frameLocator('iframe').getByRole('button', { name: label });

async function buyFrom(login: string, shop: string, options?: PhoneOptions): Promise<void> {
  phone = await openApp(options);
  await signIn(phone, login);
  await phone
    .getByTestId('tivra-tab-bar')
    .or(phone.getByTestId('tivra-uikit-wallet-card'))
    .first()
    .waitFor();
  await openLink(phone, `vizozedu://wallet/${shop}`);
  await phone.getByTestId('tivra-shop-offer-button').click();
}

async function chooseAmount(amount: string): Promise<void> {
  const keys = phone.getByTestId('tivra-custom-keyboard-view');
  for (const digit of amount) await keys.getByText(digit, { exact: true }).click();
  await phone.getByTestId('tivra-custom-keyboard-cta').click();
}

const finalize = () => phone.getByTestId('tivra-summary-submit').click();

async function payWithNewCard(number: string): Promise<void> {
  await phone.getByTestId('tivra-card-number').fill(number);
  await phone.getByTestId('tivra-card-expiry').fill('12/30');
  await phone.getByTestId('tivra-card-cvv').fill('987');
  await phone.getByTestId('tivra-pay').click();
  await button('Confirm').dblclick();
}

async function readPayments() {
  const orders = await control.orders();
  return orders.map(({ status, walletCents, cardCents }) => [status, walletCents, cardCents]);
}

/** Orders for 60 euros with 50 in the wallet. */
async function order60Euros(options?: PhoneOptions): Promise<void> {
  await buyFrom('lea.garnier', '1/shop/101', options);
  await chooseAmount('60');
  await finalize();
}

test('splits a payment between the wallet and a new card once the bank confirms', async () => {
  await order60Euros();
  await payWithNewCard('4970100000073003');
  await bank('Confirm').click();
  await success().waitFor();
  assert.deepEqual(await readPayments(), [['SUCCESS', 5000, 1000]]);

  const storage = await phone.evaluate(() =>
    JSON.stringify([{ ...localStorage }, { ...sessionStorage }, history.state, location.href]),
  );
  const requests = JSON.stringify(await control.received());
  for (const secret of ['4970100000073003', '4970 1000 0007 3003']) {
    assert.ok(
      !storage.includes(secret) && !requests.includes(secret),
      'the card number was exposed',
    );
  }
});

test('reads card number and expiry date from a photo', async () => {
  await order60Euros();
  const cardPhoto = await phone.context().newPage();
  await cardPhoto.setContent(
    '<p style="font: 30px monospace">4970 1000 0007 3003</p><h1>12/30</h1>',
  );
  const buffer = await cardPhoto.screenshot();
  await cardPhoto.close();

  await phone.getByTestId('tivra-scan-card').click();
  const chooser = phone.waitForEvent('filechooser');
  await phone.getByTestId('tivra-card-scan-button').click();
  await (await chooser).setFiles({ name: 'card.png', mimeType: 'image/png', buffer });
  await phone.locator('[data-testid="tivra-card-number"][value="4970 1000 0007 3003"]').waitFor();
  await phone.locator('[data-testid="tivra-card-expiry"][value="12 / 30"]').waitFor();
});

test('returns to the bank’s page after leaving it, and pays once', async () => {
  await order60Euros({ os: 'android' });
  await payWithNewCard('4970100000073003');
  await bank('Confirm').waitFor();
  await phone.keyboard.press('Escape');
  assert.equal(await phone.getByTestId('tivra-card-number').inputValue(), '');
  await phone.getByTestId('tivra-pay').click();
  await bank('Confirm').click();
  await success().waitFor();
  assert.deepEqual(await readPayments(), [['SUCCESS', 5000, 1000]]);
});

test('does not repeat a payment if its response is lost', async () => {
  await order60Euros();
  await control.fault({ target: 'makePaymentWithCard', action: 'cutAfter' });
  await payWithNewCard('4970100000000154');
  await success().waitFor();
  assert.deepEqual(await readPayments(), [['SUCCESS', 5000, 1000]]);
});

for (const [what, number, words] of [
  ['a refused card', '4970100000044004', 'Technical problem'],
  ['an unfunded order', '4970100000005005', 'The selected amount is not available.'],
] as const) {
  test(`reports ${what} without charging`, async () => {
    await order60Euros();
    await payWithNewCard(number);
    await phone.getByTestId('tivra-generic-error').getByText(words).waitFor();
    const paid = (await readPayments()).filter(([status]) => status !== 'FAILURE');
    assert.deepEqual(paid, []);
  });
}

test('buys five tickets in five names with a stored card', async () => {
  await buyFrom('camille.morel', '6/shop/192');
  for (const [ticket, quantity] of [2, 3].entries()) {
    await phone.getByTestId('tivra-ticket').nth(ticket).click();
    await phone.getByTestId(`tivra-quantity-${quantity}`).click();
    await phone.getByTestId(`tivra-quantity-${quantity}`).waitFor({ state: 'hidden' });
  }
  await phone.getByTestId('tivra-quantity-submit').click();
  const holders = phone.getByTestId('tivra-ticket-holder');
  await holders.nth(4).getByLabel('First name').fill('Zoé');
  for (let index = 0; index < 5; index += 1) {
    const holder = holders.nth(index);
    await holder.getByText('Title', { exact: true }).click();
    await phone.getByText('Madam', { exact: true }).last().click();
    if (index < 4) await holder.getByLabel('First name').fill('Anna');
    await holder.getByLabel('Last name', { exact: true }).fill('Petit');
    await holder.getByRole('button', { name: 'Save' }).click();
  }
  await button('Next step').click();
  await finalize();
  await phone.getByTestId('tivra-pay').click();
  await button('Confirm').click();
  await success().waitFor();
  assert.deepEqual(await readPayments(), [['SUCCESS', 0, 10795]]);
});

test('ships a physical card to the saved address', async () => {
  await buyFrom('camille.morel', '1/shop/200');
  await chooseAmount('20');
  await phone.getByLabel('City').fill('Vienne');
  await button('Save').click();
  await button('Next step').click();
  await finalize();
  await button('Confirm').click();
  await success().waitFor();
  assert.deepEqual(await readPayments(), [['SUCCESS', 2390, 0]]);
  assert.equal((await control.orders())[0]?.city, 'Vienne');
});
