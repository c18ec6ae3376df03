import type { Locator, Page } from 'playwright-core';

import { waitUntilStill } from './waitUntilStill.ts';

/** Drags an element by the middle of its top edge. */
export async function drag(page: Page, element: Locator, { x = 0, y = 0 }) {
  const box = await waitUntilStill(element);
  const from = { x: box.x + box.width / 2, y: box.y + 12 };
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(from.x + x, from.y + y, { steps: 12 });
  await page.mouse.up();
}
