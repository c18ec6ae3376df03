import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';

import type { Locator, Page } from 'playwright-core';

import { control, openApp, signIn, useSandbox } from './harness.ts';

let phone: Page;

useSandbox();
beforeEach(() => control.reset());
afterEach(() => phone.context().close());

async function openGrants(login: string, os?: 'android'): Promise<Page> {
  phone = await openApp({ path: '/subventions/all', os });
  await signIn(phone, login);
  return phone;
}

const visible = (locator: Locator) => locator.filter({ visible: true });
const text = (page: Page, words: string | RegExp) =>
  visible(page.getByText(words, { exact: true })).first();
const back = (page: Page) =>
  visible(page.getByTestId('tivra-uikit-back-header-touchable')).last().click();

test('cancels a request and restores its budget, even if the response is lost', async () => {
  const page = await openGrants('camille.morel');
  await text(page, '1 request pending').waitFor();
  await text(page, '€100.08 / €400').waitFor();
  await text(page, 'Your requests').click();
  await text(page, /^Pending • €89.90/).click();
  await text(page, 'Cancel my request').click();

  await control.fault({ target: 'updateUtilisationStatus', action: 'cutAfter' });
  await text(page, 'Yes').click();
  await text(page, 'Your request has been successfully cancelled.').waitFor();
  await text(page, 'Cancelled').waitFor();
  await text(page, 'Cancel my request').waitFor({ state: 'hidden' });

  await back(page);
  await text(page, /^Cancelled • €89.90/).waitFor();
  await back(page);
  await text(page, 'No pending requests').waitFor();
  await text(page, '€172 / €400').waitFor();
});

test('opens and downloads a receipt', async () => {
  const page = await openGrants('camille.morel', 'android');
  await text(page, 'Your requests').click();
  await text(page, /^Processed • 4 e-.?tickets/).click();
  await text(page, 'View details').click();
  await text(page, 'Download the supporting document').click();
  await page.locator('iframe[title="PDF"]').waitFor();

  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Download' }).click();
  await page.getByRole('menuitem', { name: 'Download' }).click();
  assert.equal((await download).suggestedFilename(), 'recu-cinema.pdf');
  await text(page, 'recu-cinema.pdf downloaded').waitFor();
});

test('opens a request from a link on cold start, and reports a broken link', async () => {
  const page = await openGrants('camille.morel');
  await text(page, 'Your requests').waitFor();
  const requests = await control.grantRequests('camille');
  const refused = requests.find(({ status }) => status === 'REJECTED');
  assert.ok(refused);
  const link = (createdAt: number) =>
    `${control.url()}/subvention/detail/${refused.perkId}/org-brindille/${createdAt}`;

  await page.goto(link(refused.createdAt));
  await text(page, 'See reason for refusal').click();
  await text(page, /^Shoes are not covered/).waitFor();

  await page.goto(link(1));
  await text(page, 'Back').click();
  await page.getByTestId('tivra-tab-bar').waitFor();
});
