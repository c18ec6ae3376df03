// Measures how the app starts and reacts, in a browser and in the given phone bundles.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { chromium, type Page } from 'playwright-core';

import { watchLongTasks } from '../../e2e/longTasks.ts';
import { startSandbox } from '../../sandbox/server.ts';
import { measureBrowserStarts, openPhone, signIn } from './browserStarts.ts';
import { countCalls } from './calls.ts';
import { measurePhoneStarts } from './phoneStarts.ts';
import { EXPECTED_CALLS, reportRows, type Row } from './rows.ts';

const [android = '', ios = ''] = process.argv.slice(2);
const root = join(import.meta.dirname, '..', '..');
const buildFolder = join(root, '.tivra', 'bench');
const sandbox = await startSandbox({ port: 0, app: { folder: join(root, 'dist', 'web') } });
const browser = await chromium.launch({ executablePath: process.env.TIVRA_BROWSER || undefined });

/** Captures the response on its way: the browser does not keep bodies of this size. */
const captureResponse = (page: Page, operation: string) =>
  new Promise<string>((resolve) => {
    void page.route('**/*', async (route) => {
      if (!route.request().postData()?.includes(operation)) return route.fallback();
      const response = await route.fetch();
      resolve(await response.text());
      await route.fulfill({ response });
    });
  });

/** The gateway's response for the largest catalogue, and the longest task while scrolling it. */
async function openLargestCatalogue() {
  const page = await openPhone(browser);
  await signIn(page, sandbox.url, 'lucas.roux');
  const response = captureResponse(page, 'getAuthenticatedUserWallets');
  await page.getByTestId('tivra-uikit-wallet-card').first().click();
  const { data } = JSON.parse(await response);
  const shops: unknown[] = data.authenticatedUser.endowmentDetail.filteredShops.items;

  const list = page.getByTestId('tivra-flatList-offerwall');
  await list.hover();
  await page.waitForTimeout(1000);
  const before = await list.innerText();
  const tasks = await watchLongTasks(page);
  for (let step = 0; step < 150; step += 1) {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(30);
  }
  if ((await list.innerText()) === before) throw new Error('The shops did not scroll.');
  const longest = Math.max(0, ...(await tasks.jsonValue()));
  await page.context().close();
  return { shops, longest };
}

async function measureShopChoices(shops: unknown[]): Promise<Row[]> {
  const page = await openPhone(browser);
  await page.goto('about:blank');
  const code = readFileSync(join(buildFolder, 'shopChoices.js'), 'utf8');
  await page.addScriptTag({ content: `${code}\n//# sourceURL=shopChoices.js` });
  const measure = () => page.evaluate((all) => globalThis.measure(all), shops);
  const times = await measure();
  const { read } = await countCalls(page, 'shopChoices.js');
  await measure();
  const calls = await read();
  await page.context().close();
  return [
    ...Object.entries(times).map(([what, ms]) => ({ what: `${what}, ${shops.length} shops`, ms })),
    { what: 'all of the above', calls, expected: EXPECTED_CALLS.shopChoices },
  ];
}

declare global {
  var measure: (shops: unknown[]) => Record<string, number>;
}

const rows = [
  ...measurePhoneStarts({ android, ios }),
  ...(await measureBrowserStarts(browser, sandbox.url)),
];
const { shops, longest } = await openLargestCatalogue();
rows.push(...(await measureShopChoices(shops)), {
  what: 'longest task over 50 ms while scrolling',
  ms: longest,
});

await browser.close();
await sandbox.close();

reportRows(rows);
