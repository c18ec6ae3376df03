import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { drag } from './drag.ts';
import { openApp, useSandbox } from './harness.ts';

useSandbox();

const openSection = (section: string) =>
  openApp({ path: `/gallery/olderFields?section=${encodeURIComponent(section)}` });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a snackbar follows the drag and is dismissed past a threshold', async () => {
  const page = await openSection('Snackbars');
  const bar = page.getByTestId('tivra-component-snackbar');

  await button(page, 'Success').click();
  await drag(page, bar, { x: 50 });
  assert.equal(await bar.count(), 1);
  await drag(page, bar, { x: -100 });
  await bar.waitFor({ state: 'detached', timeout: 2000 });

  await button(page, 'Go offline').click();
  await drag(page, bar, { x: 200 });
  await button(page, 'Success').click();
  await button(page, 'Go online').click();
  await bar.getByText('Your changes are saved').waitFor();
  assert.equal(await bar.count(), 1);
});

test('a sheet fits its content and closes on drag, backdrop press or Escape', async () => {
  const page = await openSection('Bottom sheets');
  const sheet = page.getByRole('dialog');
  const waitUntilClosed = () => sheet.waitFor({ state: 'detached' });

  await button(page, 'Confirmation').click();
  const height = async () => (await sheet.boundingBox())?.height ?? 0;
  const before = await height();
  await button(page, 'One more line').click();
  await page.getByText('Vous ne recevrez plus').nth(1).waitFor();
  assert((await height()) > before);
  assert.equal(await button(page, 'Tall sheet').count(), 0, 'The page behind is accessible');

  await sheet.hover();
  await page.keyboard.press('Escape');
  await waitUntilClosed();
  await button(page, 'Confirmation').click();
  await drag(page, sheet, { y: 180 });
  await waitUntilClosed();
  await button(page, 'Confirmation').click();
  await sheet.hover();
  await page.mouse.click(195, 40);
  await waitUntilClosed();

  await button(page, 'Tall sheet').click();
  await page.getByText('sheet: 0').waitFor();
  await page.keyboard.press('Escape');
  await page.getByText('sheet: 0, request, -1, dismissed').waitFor();

  await button(page, 'Closed by its button only').click();
  await drag(page, sheet, { y: 180 });
  await page.keyboard.press('Escape');
  await page.waitForTimeout(700);
  await button(page, 'Understood').click();
  await waitUntilClosed();
});

test('a snackbar stays while it has focus', async () => {
  const page = await openSection('Snackbars');
  const bar = page.getByTestId('tivra-component-snackbar');
  await button(page, 'Archive').click();
  await bar.getByRole('button').focus();
  await page.waitForTimeout(6500);
  assert.equal(await bar.count(), 1);
  await button(page, 'Archive').focus();
  await bar.waitFor({ state: 'detached', timeout: 7000 });
});

test('arrow keys move focus between tabs, but select radio buttons', async () => {
  const tabs = await openSection('Tabs');
  const bar = tabs.getByRole('tablist').first();
  await bar.getByRole('tab', { selected: true }).press('ArrowRight');
  await tabs.keyboard.press('ArrowRight');
  assert.equal(await bar.getByRole('tab', { selected: true }).innerText(), 'Actives');
  await tabs.keyboard.press('Space');
  await bar.getByRole('tab', { selected: true, name: 'Archived' }).waitFor();

  const options = await openSection('Radio buttons');
  await options.getByRole('radio', { checked: true }).press('ArrowUp');
  await options.getByRole('radio', { checked: true, name: 'Carte physique' }).waitFor();
});

test('selects by keyboard and returns focus to the field', async () => {
  const page = await openSection('Select fields');
  await button(page, 'Pays France').press('Enter');
  await page.getByRole('radio', { name: 'Belgique' }).press('Space');
  await button(page, 'Pays Belgique').and(page.locator(':focus')).waitFor();
  await button(page, 'Reset the selects').click();
  await button(page, 'Pays France').waitFor();
});

test('a long list opens at the selected row and supports type-ahead', async () => {
  const page = await openSection('Select fields');
  const field = page.getByRole('button', { name: /^Geboorteland/ });
  await field.click();
  await page.getByRole('radio', { name: 'Pays-Bas', exact: true }).hover();
  await page.keyboard.type('egy');
  await page.getByRole('radio', { name: 'Égypte' }).hover();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await field.getByText('Égypte').waitFor();
});

test('a masked number can be edited in the middle', async () => {
  const page = await openApp({ path: '/gallery/newerFields?section=NumberInput' });
  const card = page.getByLabel('Numéro de carte');
  await card.pressSequentially('4242424212345678');
  for (let presses = 0; presses < 9; presses += 1) await card.press('ArrowLeft');
  await card.press('Backspace');
  await card.press('9');
  assert.equal(await card.inputValue(), '4242 4249 1234 5678');
});

test('collapsed content is inert until expanded', async () => {
  const page = await openApp({ path: '/gallery/olderKit?section=Accordion' });
  const header = page.getByRole('button', { name: 'Comment ça marche' });
  const row = page.getByRole('button', { name: 'Choisir une enseigne' });
  await row.click();
  await header.click();
  await page.locator('[inert]', { hasText: 'Choisir une enseigne' }).waitFor();
  await header.click();
  await row.click();
});
