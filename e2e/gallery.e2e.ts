import assert from 'node:assert/strict';
import { test } from 'node:test';

import { findViolations } from './accessibility.ts';
import { openApp, useSandbox } from './harness.ts';

useSandbox();

const pages = ['theme', 'newerKit', 'newerFields', 'olderKit', 'olderFields', 'shared', 'art'];

for (const name of pages) {
  test(`page "${name}" has no accessibility violations`, async () => {
    const page = await openApp({ path: `/gallery/${name}`, size: { width: 390, height: 9000 } });
    await page.locator('[data-testid^="gallery-"]').first().waitFor();
    // Some components animate when they appear.
    await page.waitForTimeout(1000);
    assert.deepEqual(await findViolations(page), []);
    await page.context().close();
  });
}
