import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openApp, useSandbox } from './harness.ts';

useSandbox();

// The gallery renders the whole registry: the type check fails if an entry is missing there.
const size = { width: 1600, height: 3000 };
const openArt = (section: string) => openApp({ path: `/gallery/art?section=${section}`, size });

test('every image in the registry loads, and is sharp at 3x', async () => {
  const page = await openArt('Pictures');
  const session = await page.context().newCDPSession(page);
  const screen = { ...size, deviceScaleFactor: 3, mobile: false };
  await session.send('Emulation.setDeviceMetricsOverride', screen);
  await page.reload();

  const images = page.getByTestId('gallery-Pictures').locator('img');
  await images.nth(21).waitFor({ state: 'attached' });
  await page.waitForLoadState('networkidle');
  const blurred = await images.evaluateAll((all: HTMLImageElement[]) =>
    all.filter((image) => image.naturalWidth < image.width * 3).map(({ src }) => src),
  );
  assert.deepEqual(blurred, []);
  await page.context().close();
});

test('every animation in the registry plays to the end', async () => {
  const page = await openArt('Animations');
  const buttons = page.getByRole('button', { name: /^Play [A-Z0-9_]+ once$/ });
  await buttons.nth(22).waitFor();
  for (const button of await buttons.all()) await button.click();
  const ended = page.getByText(/^[A-Z0-9_]+: ended [1-9] times$/);
  await ended.nth(22).waitFor({ timeout: 60_000 });
  await page.context().close();
});
