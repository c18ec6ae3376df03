// What must stay fast, in a real browser and in the code of phones. Ends with 1 when something is over
// its limit.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { chromium, type Page } from 'playwright-core';

import { watchLongTasks } from '../../e2e/longTasks.ts';
import { startSandbox } from '../../sandbox/server.ts';
import { comparePhoneStarts, compareStarts, openPhone, signIn } from './starts.ts';

const LIMITS = { choice: 16, scroll: 50 };

const root = join(import.meta.dirname, '..', '..');
const build = join(root, '.tivra', 'bench');
const ours = await startSandbox({ port: 0, app: { folder: join(root, 'dist', 'web') } });
const empty = await startSandbox({ port: 0, app: { folder: build } });
const browser = await chromium.launch({ executablePath: process.env.TIVRA_BROWSER || undefined });

/** The browser itself does not keep answers of this size. */
const keepAnswer = (page: Page, operation: string) =>
  new Promise<string>((resolve) => {
    void page.route('**/*', async (route) => {
      if (!route.request().postData()?.includes(operation)) return route.fallback();
      const response = await route.fetch();
      resolve(await response.text());
      await route.fulfill({ response });
    });
  });

/** The largest catalogue, as its gateway answers it, and the longest task while it scrolls by. */
async function openLargestCatalogue() {
  const page = await openPhone(browser);
  await signIn(page, ours.url, 'lucas.roux');
  const answer = keepAnswer(page, 'getAuthenticatedUserWallets');
  await page.getByTestId('tivra-uikit-wallet-card').first().click();
  const { data } = JSON.parse(await answer);
  const shops: unknown[] = data.authenticatedUser.endowmentDetail.filteredShops.items;

  const list = page.getByTestId('tivra-flatList-offerwall');
  await list.hover();
  await page.waitForTimeout(1000);
  const before = await list.innerText();
  const tasks = await watchLongTasks(page);
  for (let turns = 0; turns < 150; turns += 1) {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(30);
  }
  if ((await list.innerText()) === before) throw new Error('The shops did not scroll.');
  const longest = Math.max(0, ...(await tasks.jsonValue()));
  await page.context().close();
  return { shops, longest };
}

async function timeChoices(shops: unknown[]): Promise<Record<string, number>> {
  const page = await openPhone(browser);
  await page.goto('about:blank');
  await page.addScriptTag({ content: readFileSync(join(build, 'shopChoices.js'), 'utf8') });
  const times = await page.evaluate((all) => globalThis.measure(all), shops);
  await page.context().close();
  return times;
}

declare global {
  var measure: (shops: unknown[]) => Record<string, number>;
}

const starts = [
  ...(await compareStarts(browser, ours.url, empty.url)),
  await comparePhoneStarts(build, 'android'),
  await comparePhoneStarts(build, 'ios'),
];
const { shops, longest } = await openLargestCatalogue();
const choices = await timeChoices(shops);

const rows = [
  ...starts,
  ...Object.entries(choices).map(([what, value]) => ({
    what: `${what}, ${shops.length} shops, ms`,
    value,
    limit: LIMITS.choice,
  })),
  { what: 'longest task while they scroll, ms', value: longest, limit: LIMITS.scroll },
];
for (const { what, value, limit } of rows) {
  console.log(`${value > limit ? '✖' : '✔'} ${value.toFixed(1).padStart(6)} of ${limit}  ${what}`);
}

await browser.close();
await Promise.all([ours.close(), empty.close()]);
if (rows.some(({ value, limit }) => !(value <= limit))) process.exitCode = 1;
