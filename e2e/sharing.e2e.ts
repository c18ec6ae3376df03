import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';

import type { Page } from 'playwright-core';

import { control, openApp, openLink, signIn, useSandbox } from './harness.ts';

let phone: Page;

useSandbox();
afterEach(() => phone.context().close());

const budget = () => phone.getByTestId('tivra-wallet-item-container').nth(1);
// A double click must not press the button that sends the money, which appears in the same place.
const pressNext = () => phone.getByTestId('tivra-recipients-selection-cta').last().dblclick();

async function addRecipient(lastName: string, firstName: string, mail: string, euros: string) {
  await phone.getByTestId('tivra-recipientsSelectionScreen-newRecipient').click();
  const sheet = phone.getByRole('dialog');
  await sheet.getByLabel('Last name', { exact: true }).fill(lastName);
  await sheet.getByLabel('First name').fill(firstName);
  await sheet.getByLabel('E-mail address').fill(mail);
  await sheet.getByLabel('Amount to share').fill(euros);
  await sheet.getByTestId('tivra-new-recipient-modal-button-validate').click();
  await sheet.waitFor({ state: 'hidden' });
}

test('shares €100 with two people once despite a lost response, and cancels one share', async () => {
  phone = await openApp({ path: '/?link=vizozedu://shareMyBalance' });
  await signIn(phone, 'camille.morel');
  await budget().filter({ hasText: '€120' }).click();
  await addRecipient('Garnier', 'Léa', 'Lea.Garnier@tivra.example', '60');
  await addRecipient('Petit', 'Hugo', 'hugo.petit@tivra.example', '40 €');
  await pressNext();

  await control.fault({ target: 'ShareDistributionV2', action: 'cutAfter' });
  await phone.getByText('Finalize').dblclick();
  await phone.getByText('You shared €100 with your 2 recipients.').waitFor();
  const calls = await control.received('operation');
  const shares = calls.filter(({ operationName }) => operationName === 'ShareDistributionV2');
  assert.equal(shares.length, 1);

  // Opened from the confirmation, the link starts a new share without recipients.
  await openLink(phone, 'vizozedu://shareMyBalance');
  await budget().filter({ hasText: '€20' }).click();
  await phone.getByTestId('tivra-recipientsSelectionScreen-newRecipient').waitFor();
  assert.equal(await phone.getByText('Garnier').count(), 0);

  await openLink(phone, 'vizozedu://benefits');
  await phone.getByText('History').click();
  await phone.getByText('Offered').click();
  const gift = phone.getByTestId('tivra-offer-amount-card-container').filter({ hasText: '40' });
  await gift.getByRole('button', { name: 'More actions' }).click();
  await phone.getByText('Cancel sharing').click();
  await control.fault({ target: 'CancelSharedDistribution', action: 'cutAfter' });
  await phone.getByText('Confirm').click();
  await phone.getByText('The sharing has been cancelled successfully.').waitFor();

  await openLink(phone, 'vizozedu://shareMyBalance');
  await budget().filter({ hasText: '€60' }).waitFor();
});

test('rejects sharing an amount already spent on another phone', async () => {
  await control.reset();
  phone = await openApp({ path: '/?link=vizozedu://shareMyBalance' });
  await signIn(phone, 'camille.morel');
  await budget().filter({ hasText: '€120' }).click();
  await addRecipient('Petit', 'Hugo', 'hugo.petit@tivra.example', '100');
  await pressNext();
  await phone.getByText('Finalize').waitFor();
  await control.gateway('spend', { person: 'camille', walletId: 1, euros: 125 });
  await phone.getByText('Finalize').click();
  await phone
    .getByText(/^The amount entered is greater/)
    .last()
    .waitFor();
  assert.ok(await phone.getByRole('button', { name: 'Finalize' }).isDisabled());
});

for (const [what, lostField] of [
  ['vouchers', 'dpsAssignedCredits'],
  ['an employer’s name', 'genericDistributions.items.1.organizationPreview'],
] as const) {
  test(`shares money even if ${what} cannot be loaded`, async () => {
    await control.reset();
    const path = `authenticatedUser.${lostField}`;
    await control.fault({ target: 'Distributions', action: 'lose', path, times: 0 });
    phone = await openApp({ path: '/?link=vizozedu://shareMyBalance' });
    await signIn(phone, 'camille.morel');
    await budget().filter({ hasText: '€120' }).click();
    await addRecipient('Petit', 'Hugo', 'hugo.petit@tivra.example', '20');
    await pressNext();
    await phone.getByText('Finalize').click();
    await phone.getByText('You shared €20 with your recipient.').waitFor();
  });
}
