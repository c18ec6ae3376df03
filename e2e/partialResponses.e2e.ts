import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';

import type { Page } from 'playwright-core';

import { control, openApp, signIn, useSandbox } from './harness.ts';

let phone: Page;

useSandbox();
beforeEach(() => control.reset());
afterEach(() => phone.context().close());

/** Opens a tab as Camille while a part of its data can't be loaded. */
async function openWithout(target: string, lostField: string, tab: string) {
  const path = `authenticatedUser.${lostField}`;
  await control.fault({ target, action: 'lose', path, times: 0 });
  phone = await openApp({ path: `/${tab}` });
  await signIn(phone, 'camille.morel');
  await phone.getByText('Not everything could be loaded.').waitFor();
}

async function tryAgain(target: string) {
  await control.liftFault(target);
  await phone.getByRole('button', { name: 'Try again' }).click();
  await phone.getByText('Not everything could be loaded.').waitFor({ state: 'hidden' });
}

test('one unreadable wallet does not hide the others', async () => {
  await openWithout('getCurrentUserEndowment', 'endowments.0', 'benefits');
  const wallets = phone.getByTestId('tivra-uikit-wallet-card').filter({ visible: true });
  const loadedCount = await wallets.count();
  assert.ok(loadedCount > 0);
  await control.liftFault('getCurrentUserEndowment');
  // The home screen retries by itself.
  await wallets.nth(loadedCount).waitFor();
  await phone.getByText('Not everything could be loaded.').waitFor({ state: 'hidden' });
});

test('shows no empty state if the shares fail to load', async () => {
  await openWithout('Distributions', 'sharedDistributions', 'benefits');
  await phone.getByText('History').click();
  await phone.getByText('Offered').click();
  assert.equal(await phone.getByText('No shared budget').count(), 0);
  await tryAgain('Distributions');
  await phone.getByTestId('tivra-offer-amount-card-container').first().waitFor();
});

test('shows no empty state if the grants fail to load', async () => {
  await openWithout('allActiveSituations', 'memberOf.0.situations', 'subventions/all');
  assert.equal(await phone.getByText(/^Your benefits will appear here/).count(), 0);
  await tryAgain('allActiveSituations');
  await phone.getByText('Sport and well-being').waitFor();
});

test('one unreadable grant does not hide the others', async () => {
  const lostField = 'memberOf.0.situations.situations.0.perk';
  await openWithout('allActiveSituations', lostField, 'subventions/all');
  await phone.getByText('Sport and well-being').waitFor();
});
