import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';

import type { Page } from 'playwright-core';

import { control, openApp, signIn, useSandbox } from './harness.ts';

let phone: Page;

useSandbox();
afterEach(() => phone.context().close());

test('orders a meal card once, to an address added during the order', async () => {
  phone = await openApp({ path: '/?link=vizozedu://addressSelection' });
  await signIn(phone, 'noah.lambert');
  await phone.getByText('Add a home address').click();

  await phone.getByLabel('Address label').click();
  // The return key focuses the next field, and a complete zip code the city.
  for (const text of ['Home\n', 'Noah Lambert\n', '5 rue du Port\n', '\n', '44000', 'Nantes']) {
    await phone.keyboard.type(text);
  }
  await phone.getByRole('button', { name: 'Country' }).click();
  await phone.getByRole('radio', { name: 'France' }).click();
  await phone.getByText('Save').click();

  await phone.getByRole('radio', { name: /5 rue du Port/ }).click();
  await control.fault({ target: 'createCardForBeneficiary', action: 'cutAfter' });
  await phone.getByText('Order my card').click();
  await phone.getByText('Order successfully completed!').waitFor();
  const calls = await control.received('operation');
  const orders = calls.filter(({ operationName }) => operationName === 'createCardForBeneficiary');
  assert.equal(orders.length, 1);
});
