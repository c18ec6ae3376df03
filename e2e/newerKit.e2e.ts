import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openApp, useSandbox } from './harness.ts';

useSandbox();

const openParts = (section: string) =>
  openApp({ path: `/gallery/newerKit?section=${encodeURIComponent(section)}` });

test('an alert sheet is answered by its buttons alone', async () => {
  const page = await openParts('Sheets');
  const alert = page.getByRole('dialog', { name: 'Annuler ce partage ?' });
  await page.getByText('Alert: danger').click();
  // A hover waits until the sheet stands still.
  await alert.getByRole('heading').hover();

  await page.mouse.click(195, 40);
  await page.keyboard.press('Escape');
  const box = await alert.boundingBox();
  assert.ok(box);
  await page.mouse.move(195, box.y + 20);
  await page.mouse.down();
  await page.mouse.move(195, box.y + 300, { steps: 10 });
  await page.mouse.up();
  await page.waitForTimeout(600);
  assert.deepEqual(await alert.boundingBox(), box);

  await page.getByText('Revenir en arrière').click();
  await alert.waitFor({ state: 'detached' });
});

test('a menu of quick actions opens inside the screen and closes by keyboard', async () => {
  const page = await openParts('AmountCard');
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
