import assert from 'node:assert/strict';
import { isDeepStrictEqual } from 'node:util';

import type { Locator } from 'playwright-core';

type Box = NonNullable<Awaited<ReturnType<Locator['boundingBox']>>>;

/** The element's position once it is at rest. Two equal frames may also occur in an animation. */
export async function waitUntilStill(element: Locator): Promise<Box> {
  await element.scrollIntoViewIfNeeded();
  let position = await element.boundingBox();
  let unchanged = 0;
  for (let turns = 0; unchanged < 4; turns += 1) {
    assert.ok(turns < 200, 'The element keeps moving');
    await element.page().waitForTimeout(50);
    const next = await element.boundingBox();
    unchanged = isDeepStrictEqual(next, position) ? unchanged + 1 : 0;
    position = next;
  }
  assert.ok(position);
  return position;
}
