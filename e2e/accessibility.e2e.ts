import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';

import type { Page } from 'playwright-core';

import { findBarriers } from './accessibility.ts';
import { findCutTexts } from './cutTexts.ts';
import { control, openApp, openLink, signIn, useSandbox, type PhoneOptions } from './harness.ts';
import { standStill } from './standStill.ts';

/** A link, what is pressed from there, and at last what tells that the screen is there. */
const screens: readonly [link: string, ...words: (string | RegExp)[]][] = [
  ['food', 'My latest transactions'],
  ['foodcard', 'Payment Options'],
  ['foodcard', 'Bank top-up', 'Link my bank card'],
  ['foodTransactions', /^[A-Z][a-z]+ 20\d\d$/],
  ['benefits', 'Culture'],
  ['benefits', 'History', 'Gifts', 'Issue date'],
  ['shareMyBalance', '€120', 'Add recipients'],
  ['discount', 'Ticket office'],
  ['wallet/1', 'Lin & Lune'],
  ['wallet/1/shop/101', 'Good to know'],
  ['wallet/1/shop/101', /^Create an e/, '1', '5', '0', 'Continue', 'Order Detail'],
  [
    'wallet/1/shop/101',
    /^Create an e/,
    '1',
    '5',
    '0',
    'Continue',
    'Pay by credit card',
    'New card',
    'CVV',
  ],
  ['wallet/6', /^Good news/, 'Your support'],
  ['wallet/6', 'Filters', 'Available in store'],
  ['wallet/6/shop/192', /^Choose e/, 'Adult ticket', /^Number of e/],
  ['wallet/6/shop/192', /^Choose e/, 'Adult ticket', '1', 'Continue', 'First name'],
  ['purchases', 'Page Papaye'],
  ['purchases', 'Page Papaye', 'How to use it in store?'],
  ['purchases', 'Shipped', 'Activate my card', 'Activate manually'],
  ['subventions/all', 'Your requests'],
  ['subventions/all', 'Sport and well-being', 'Your past requests'],
  [
    'subventions/all',
    'Sport and well-being',
    'New request',
    'Enter the total amount of your invoices',
  ],
  ['subventions/all', 'Your requests', /^Pending •/, /Invoices$/],
  ['account', 'Log out'],
  ['account', 'Help', 'Contact us.'],
  ['profile/informations', 'Family quotient'],
  ['profile', 'My beneficiaries', 'Add a child', 'First name'],
  ['profile', 'Bank details', 'Change RIB'],
  ['profile', 'Delivery address', 'Edit', 'Save'],
];

let phone: Page;

useSandbox();
afterEach(() => phone.context().close());

async function openHome(options: PhoneOptions) {
  phone = await openApp(options);
  await signIn(phone, 'camille.morel');
  await phone.getByTestId('tivra-tab-bar').waitFor();
}

const find = (words: string | RegExp) =>
  phone
    .getByText(words, { exact: true })
    .or(phone.getByRole('button', { name: words, exact: true }))
    .or(phone.getByLabel(words, { exact: true }))
    .filter({ visible: true })
    .last();

/** What `look` finds on each screen. */
async function walk(look: (page: Page) => Promise<string[]>): Promise<string[]> {
  const found: string[] = [];
  for (const [link, ...words] of screens) {
    await openLink(phone, 'vizozedu://food');
    await phone.getByTestId('tivra-tab-bar').getByText('Meal vouchers').click();
    await openLink(phone, `vizozedu://${link}`);
    for (const word of words.slice(0, -1)) await find(word).click();
    await standStill(find(words.at(-1) ?? ''));
    const screen = [link, ...words].join(' > ');
    found.push(...(await look(phone)).map((fault) => `${screen}: ${fault}`));
  }
  return found;
}

test('nothing on the main screens keeps anybody out', async () => {
  await openHome({ size: { width: 390, height: 2000 } });
  assert.deepEqual(await walk(findBarriers), []);
});

test('text twice as large fits the narrowest phone', async () => {
  await openHome({ size: { width: 320, height: 1200 }, path: '/?text=2' });
  const balance = phone.getByText('Total balance');
  assert.equal(await balance.evaluate((text) => getComputedStyle(text).fontSize), '28px');
  assert.deepEqual(await walk(findCutTexts), []);
});

test('a question that is taller than the screen scrolls to its answers', async () => {
  await openHome({ size: { width: 320, height: 400 }, path: '/?text=2' });
  await openLink(phone, `${control.url()}/?invitation=a`);
  await standStill(phone.getByTestId('tivra-logout-modal-confirm'));
  assert.deepEqual(await findCutTexts(phone), []);
});
