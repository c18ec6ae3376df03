import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';

import type { Locator, Page } from 'playwright-core';

import {
  control,
  openApp,
  sendToBackgroundFor,
  signIn,
  useSandbox,
  type PhoneOptions,
} from './harness.ts';
import { waitUntilStill } from './waitUntilStill.ts';

let phone: Page;

useSandbox();
beforeEach(() => control.reset());
afterEach(() => phone.context().close());

const visible = (locator: Locator) => locator.filter({ visible: true });
const text = (words: string) => visible(phone.getByText(words, { exact: true })).last();
const press = (words: string) => text(words).click();
const back = () => visible(phone.getByTestId('tivra-uikit-back-header-touchable')).last().click();

async function openFamily(login: string, options: PhoneOptions = {}) {
  phone = await openApp({ path: '/profile', ...options });
  await signIn(phone, login);
  await press('My beneficiaries');
}

type Relative = { lastname: string; firstname: string; day: string };

async function fillInForm({ lastname, firstname, day }: Relative) {
  const form = visible(phone.getByTestId('tivra-right-owner-form'));
  await form.getByRole('textbox', { name: 'Last name', exact: true }).fill(lastname);
  await form.getByRole('textbox', { name: 'First name', exact: true }).fill(firstname);
  await form.getByRole('button', { name: /^Date/ }).click();
  await phone.locator('input[type=date]').fill(day);
  await press('Confirm');
  await press('Next');
}

async function attach(file: string) {
  await visible(phone.getByTestId('tivra-import-file')).last().click();
  const chooser = phone.waitForEvent('filechooser');
  await phone.getByTestId('tivra-upload-file-action-0').click();
  const buffer = Buffer.from('%PDF-1.4');
  await (await chooser).setFiles({ name: file, mimeType: 'application/pdf', buffer });
  await text(file).waitFor();
  await phone.getByTestId('tivra-upload-file-action-0').waitFor({ state: 'hidden' });
}

async function readDeclarations(person: string) {
  const declarations = await control.declarations(person);
  return declarations.map(({ firstname, documents }) => [
    firstname,
    documents.map((document) => document.name),
  ]);
}

test('adds a ninth and a tenth child, even if a response is lost', async () => {
  await openFamily('ines.fabre');
  await press('Add a child');
  await fillInForm({ lastname: 'FABRE', firstname: 'Hector', day: '2024-05-17' });
  await attach('hector.pdf');
  await press('Next');
  await control.fault({ target: 'UpdateRightsOwner', action: 'cutAfter' });
  await press('Yes');
  await text('Add child : 1/2').waitFor();
  await control.liftFault('UpdateRightsOwner');

  await fillInForm({ lastname: 'fabre', firstname: 'hector', day: '2024-05-17' });
  await text('This child has already been added.').waitFor();
  await visible(phone.getByRole('button', { name: 'Close' }))
    .last()
    .click();
  await fillInForm({ lastname: 'Fabre', firstname: 'Iris', day: '2025-08-30' });
  await attach('iris.pdf');
  await press('Save');
  await visible(phone.getByText(/reached the limit/)).waitFor();
  assert.deepEqual(await readDeclarations('ines'), [
    ['Hector', ['hector.pdf']],
    ['Iris', ['iris.pdf']],
  ]);
});

/** Has the employer accept the latest declaration, or refuse it with a comment. */
async function reviewLatest(person: string, comment?: string) {
  const { id } = (await control.declarations(person)).at(-1) ?? {};
  await control.gateway('review-family', { person, declaration: id, comment });
}

/** Like `reviewLatest`, then reloads the app and reopens the list. */
async function reviewLatestAndReload(person: string, comment?: string) {
  await reviewLatest(person, comment);
  await phone.reload();
  await press('My beneficiaries');
}

const card = (name: string) =>
  visible(phone.getByTestId('tivra-right-owner-card').filter({ hasText: name }));

test('the date picker stays at the bottom edge while the offline notice shows', async () => {
  await openFamily('ines.fabre');
  await press('Add a child');
  await phone.context().setOffline(true);
  await phone.getByText('Internet connection problem').waitFor();
  await phone.getByRole('button', { name: /^Date/ }).click();
  const confirm = await waitUntilStill(text('Confirm'));
  const { height } = phone.viewportSize() ?? { height: 0 };
  assert.ok(height - confirm.y - confirm.height < 50);
});

test('shows why a change was refused, and accepts the corrected one', async () => {
  await openFamily('camille.morel');
  await press('Zoé Morel');
  await press('Edit');
  await fillInForm({ lastname: 'Morel', firstname: 'Zoe', day: '2019-04-02' });
  await press('Save');
  await card('Zoe Morel').getByText('In progress').waitFor();
  await press('Zoe Morel');
  await press('Edit');
  await text('This child is already being verified').waitFor();

  await reviewLatestAndReload('camille', 'The name has an accent.');
  await card('Zoé Morel').getByText('Refused').click();
  await press('See reason for refusal');
  await text('The name has an accent.').waitFor();
  await press('Edit my information');
  await fillInForm({ lastname: 'Morel', firstname: 'Zoé', day: '2019-04-02' });
  await press('Save');
  await card('Zoé Morel').getByText('In progress').waitFor();

  await reviewLatestAndReload('camille');
  await press('Zoé Morel');
  await text('Verified').waitFor();
  await press('Edit');
  await visible(phone.getByTestId('tivra-right-owner-form')).waitFor();
});

test('declares a child once, even from two phones', async () => {
  const declare = async () => {
    await openFamily('camille.morel');
    await press('Add a child');
    await fillInForm({ lastname: 'Morel', firstname: 'Lou', day: '2024-02-03' });
    await attach('lou.pdf');
    await press('Next');
    return phone;
  };
  const first = await declare();
  const second = await declare();
  await press('No');
  await card('Lou Morel').waitFor();
  await second.context().close();
  phone = first;
  await press('No');
  await visible(phone.getByText(/^This has changed in the meantime/)).waitFor();
  assert.equal((await readDeclarations('camille')).length, 1);
});

test('returns to the list when the employer accepts the open child', async () => {
  await openFamily('camille.morel', { hasFakeClock: true });
  await press('Add a child');
  await fillInForm({ lastname: 'Morel', firstname: 'Lou', day: '2024-02-03' });
  await attach('lou.pdf');
  await press('Next');
  await press('No');
  await press('Lou Morel');
  await text('Currently being verified').waitFor();
  await reviewLatest('camille');
  await sendToBackgroundFor(phone, { hours: 3 });
  await card('Lou Morel').waitFor();
  assert.equal(await card('Lou Morel').getByText('In progress').count(), 0);
});

test('keeps the known partner if the employer refuses the change to single', async () => {
  await openFamily('thomas.devries');
  await press('Sanne Bakker');
  await press('Edit');
  await press('Single');
  await card('Single').getByText('In progress').waitFor();
  await reviewLatestAndReload('thomas', 'Please send the certificate.');
  await card('Sanne Bakker').getByText('Refused').click();
  await press('See reason for refusal');
  await text('Please send the certificate.').waitFor();
});

test('stays on the marriage step until the document is uploaded', async () => {
  await openFamily('emma.janssens');
  await press('Marital status');
  await press('Marriage');
  await fillInForm({ lastname: 'Peeters', firstname: 'Jan', day: '2020-05-16' });
  await attach('marriage.pdf');
  await control.fault({ target: 'CreatePresignedUrl', action: 'refuse' });
  await press('Save');
  await text('An error has occurred, please try again.').waitFor();
  assert.deepEqual(await readDeclarations('emma'), []);

  await back();
  await press('Next');
  await press('Save');
  await text('Jan Peeters').waitFor();
  assert.deepEqual(await readDeclarations('emma'), [['Jan', ['marriage.pdf']]]);
});
