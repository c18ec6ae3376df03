// Three things that must stay fast, in a real browser. Ends with 1 when one of them is over its limit.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { chromium, type Page } from 'playwright-core';

import { watchLongTasks } from '../../e2e/longTasks.ts';
import { startSandbox } from '../../sandbox/server.ts';

const SLOWED = 4;
const STARTS = 9;
const LIMITS = { start: 2.5, choice: 16, scroll: 50 };

const root = join(import.meta.dirname, '..', '..');
const build = join(root, '.tivra', 'bench');
const ours = await startSandbox({ port: 0, app: { folder: join(root, 'dist', 'web') } });
const empty = await startSandbox({ port: 0, app: { folder: build } });
const browser = await chromium.launch({ executablePath: process.env.TIVRA_BROWSER || undefined });

async function openPhone(): Promise<Page> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
  });
  await context.addInitScript(() => {
    localStorage.setItem('@TIVRA_onBoardingHasBeenShown', 'true');
    localStorage.setItem('@TIVRA_notificationAskedHasBeenShownCount', '2');
  });
  return context.newPage();
}

/** From the address to the frame in which the awaited thing stands, as the page itself sees it. */
async function timeStart(url: string, awaited: string): Promise<number> {
  const page = await openPhone();
  await page.addInitScript((selector) => {
    const look = () => {
      if (!document.querySelector(selector)) return void requestAnimationFrame(look);
      requestAnimationFrame(() => performance.mark('shown'));
    };
    requestAnimationFrame(look);
  }, awaited);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await page.goto(url);
  const shown = await page.waitForFunction(
    () => performance.getEntriesByName('shown')[0]?.startTime,
  );
  const time = (await shown.jsonValue()) ?? NaN;
  await page.context().close();
  return time;
}

const middle = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 1] ?? NaN;

/** In turn, so that whatever else the computer does slows both. */
async function compareStarts() {
  const times = { ours: [] as number[], empty: [] as number[] };
  for (let run = 0; run <= STARTS; run += 1) {
    const pair = [
      await timeStart(ours.url, '[data-testid="tivra-sign-in"]'),
      await timeStart(empty.url, '#root > *'),
    ] as const;
    // The first of each warms up the browser.
    if (run === 0) continue;
    times.ours.push(pair[0]);
    times.empty.push(pair[1]);
  }
  return { ours: middle(times.ours), empty: middle(times.empty) };
}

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
  const page = await openPhone();
  await page.goto(ours.url);
  const popup = page.waitForEvent('popup');
  await page.getByTestId('tivra-sign-in').click();
  await (await popup).locator('[data-login="lucas.roux"]').click();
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
  const page = await openPhone();
  await page.goto('about:blank');
  await page.addScriptTag({ content: readFileSync(join(build, 'shopChoices.js'), 'utf8') });
  const times = await page.evaluate((all) => globalThis.measure(all), shops);
  await page.context().close();
  return times;
}

declare global {
  var measure: (shops: unknown[]) => Record<string, number>;
}

const start = await compareStarts();
const { shops, longest } = await openLargestCatalogue();
const choices = await timeChoices(shops);

const rows = [
  {
    what: `start, against an empty app (${start.ours.toFixed(0)} ms, ${start.empty.toFixed(0)} ms)`,
    value: start.ours / start.empty,
    limit: LIMITS.start,
  },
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
