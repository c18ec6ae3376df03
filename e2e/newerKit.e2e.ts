import assert from 'node:assert/strict';
import { test } from 'node:test';

import { drag } from './drag.ts';
import { openApp, useSandbox } from './harness.ts';
import { watchLongTasks } from './longTasks.ts';
import { waitUntilStill } from './waitUntilStill.ts';

useSandbox();

const openSection = (section: string) =>
  openApp({ path: `/gallery/newerKit?section=${encodeURIComponent(section)}` });

test('an alert sheet closes only by its buttons', async () => {
  const page = await openSection('Sheets');
  const alert = page.getByRole('dialog', { name: 'Annuler ce partage ?' });
  await page.getByText('Alert: danger').click();
  const box = await waitUntilStill(alert);

  await page.mouse.click(195, 40);
  await page.keyboard.press('Escape');
  await page.mouse.move(195, box.y + 20);
  await page.mouse.down();
  await page.mouse.move(195, box.y + 300, { steps: 10 });
  await page.mouse.up();
  await page.waitForTimeout(600);
  assert.deepEqual(await alert.boundingBox(), box);

  await page.getByText('Revenir en arrière').click();
  await alert.waitFor({ state: 'detached' });
});

test('a quick action menu stays on screen and closes by keyboard', async () => {
  const page = await openSection('AmountCard');
  await page.getByLabel('More actions').press('Enter');
  const menu = page.getByRole('menu');
  await menu.waitFor();
  await page.waitForTimeout(300);
  const box = await menu.boundingBox();
  assert.ok(box && box.x >= 0 && box.x + box.width <= 390);

  await page.keyboard.press('Escape');
  await menu.waitFor({ state: 'detached' });
  assert.equal(await page.evaluate(() => document.activeElement?.ariaLabel), 'More actions');
});

test('swiping reveals the actions of one row at a time, which its menu offers too', async () => {
  const page = await openSection('SwipeableItemList');
  const first = page.getByText('Librairie du Canal');
  const second = page.getByText('Cinéma Lumière');
  const isOpen = async (row: typeof first) => ((await row.boundingBox())?.x ?? 0) < 0;
  const swipe = async (row: typeof first, x: number) => {
    await drag(page, row, { x });
    await page.waitForTimeout(400);
  };

  await swipe(first, -20);
  assert.equal(await isOpen(first), false);
  await swipe(first, -60);
  assert.equal(await isOpen(first), true);
  await swipe(second, -60);
  assert.deepEqual([await isOpen(first), await isOpen(second)], [false, true]);
  await page.getByText('Slide a row to the left').waitFor();
  await page.getByRole('button', { name: 'Archiver' }).click();
  await page.getByText('Archived Cinéma Lumière').waitFor();

  await page.getByLabel('More actions').first().press('Enter');
  await page.getByRole('menuitem', { name: 'Archiver' }).press('Enter');
  await page.getByText('Archived Librairie du Canal').waitFor();
});

test('the first digit of a masked number can be corrected', async () => {
  const page = await openApp({ path: '/gallery/newerFields?section=NumberInput' });
  const field = page.getByLabel('Numéro de carte');
  await field.fill('9970100000073003');
  await field.evaluate((input: HTMLInputElement) => input.setSelectionRange(0, 0));
  await field.press('Delete');
  await page.keyboard.type('4');
  assert.equal(await field.inputValue(), '4970 1000 0007 3003');
});

/** Durations of the long tasks while scrolling through the whole list. */
async function scrollHundredCards(): Promise<number[]> {
  const page = await openSection('Hundred cards');
  const card = (index: number) => page.getByText(`Cagnotte ${index}`, { exact: true });
  await card(1).hover();
  const tasks = await watchLongTasks(page);
  for (let turns = 0; turns < 120 && !(await card(100).isVisible()); turns += 1) {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(30);
  }
  await card(100).waitFor();
  const durations = await tasks.jsonValue();
  await page.context().close();
  return durations;
}

test('a hundred cards scroll without a long task', async () => {
  // Another process may cause a long task now and then; one of ours would recur every time.
  const runs: number[][] = [];
  do runs.push(await scrollHundredCards());
  while (runs.at(-1)?.length && runs.length < 10);
  assert.deepEqual(runs.at(-1), [], `Long tasks: ${JSON.stringify(runs)}`);
});
