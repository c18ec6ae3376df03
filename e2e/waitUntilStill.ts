import assert from 'node:assert/strict';
import { isDeepStrictEqual } from 'node:util';

import type { Locator } from 'playwright-core';

type Box = NonNullable<Awaited<ReturnType<Locator['boundingBox']>>>;

/** The element's position once it is at rest. Two equal frames may also occur in an animation. */
export async function waitUntilStill(part: Locator): Promise<Box> {
  await part.scrollIntoViewIfNeeded();
  let place = await part.boundingBox();
  let same = 0;
  for (let turns = 0; same < 4; turns += 1) {
    assert.ok(turns < 200, 'The element keeps moving');
    await part.page().waitForTimeout(50);
    const next = await part.boundingBox();
    same = isDeepStrictEqual(next, place) ? same + 1 : 0;
    place = next;
  }
  assert.ok(place);
  return place;
}
