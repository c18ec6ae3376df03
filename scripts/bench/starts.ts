import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

import type { Browser, BrowserContext, Page } from 'playwright-core';

type State = Awaited<ReturnType<BrowserContext['storageState']>>;

const STARTS = 9;
/** Phones are slower than this computer. */
const SLOWED = 4;
const nothing = '#root > *';
const invitation = '[data-testid="tivra-sign-in"]';
const slides = '[role="group"]';
const wallet = '[data-testid="tivra-uikit-wallet-card"]';

/** How many times as long as an app that shows one text. */
const LIMITS = { look: 1.6, answer: 3.1, home: 3.2, phone: 8 };

export async function openPhone(browser: Browser, storageState?: State): Promise<Page> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    storageState,
  });
  await context.addInitScript(() => {
    localStorage.setItem('@TIVRA_onBoardingHasBeenShown', 'true');
    localStorage.setItem('@TIVRA_notificationAskedHasBeenShownCount', '2');
  });
  return context.newPage();
}

export async function signIn(page: Page, url: string, login: string): Promise<void> {
  await page.goto(url);
  const popup = page.waitForEvent('popup');
  await page.getByTestId('tivra-sign-in').click();
  await (await popup).locator(`[data-login="${login}"]`).click();
}

/** From the address to the frame in which the awaited thing stands, as the page itself sees it. */
async function timeStart(page: Page, url: string, awaited: string): Promise<number> {
  await page.addInitScript((selector) => {
    const look = () => {
      if (!document.querySelector(selector)) return void requestAnimationFrame(look);
      requestAnimationFrame(() => performance.mark('shown'));
    };
    requestAnimationFrame(look);
  }, awaited);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await page.goto(url);
  const shown = await page.waitForFunction(
    () => performance.getEntriesByName('shown')[0]?.startTime,
  );
  const time = (await shown.jsonValue()) ?? NaN;
  await page.context().close();
  return time;
}

const middle = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 1] ?? NaN;

/** Takes the starts in turn; the first of each only warms up. The last one is the empty app's. */
async function compare(starts: (() => number | Promise<number>)[]): Promise<number[]> {
  const times: number[][] = starts.map(() => []);
  for (let run = 0; run <= STARTS; run += 1) {
    for (const [index, start] of starts.entries()) {
      const time = await start();
      if (run > 0) times[index]?.push(time);
    }
  }
  const middles = times.map(middle);
  return middles.map((time) => time / (middles.at(-1) ?? NaN));
}

export async function compareStarts(browser: Browser, ours: string, empty: string) {
  const page = await openPhone(browser);
  await signIn(page, ours, 'camille.morel');
  await page.locator(wallet).first().waitFor();
  // Answers are stored a moment after they have come.
  await page.waitForTimeout(3000);
  const signedIn = await page.context().storageState({ indexedDB: true });
  await page.context().close();

  const start = (url: string, awaited: string, state?: State) => async () =>
    timeStart(await openPhone(browser, state), url, awaited);
  const [look = NaN, answer = NaN, home = NaN] = await compare([
    start(ours, invitation),
    start(ours, slides),
    start(ours, wallet, signedIn),
    start(empty, nothing),
  ]);
  return [
    { what: 'first look, in empty apps', value: look, limit: LIMITS.look },
    { what: 'the app answers, in empty apps', value: answer, limit: LIMITS.answer },
    { what: 'home from the store, in empty apps', value: home, limit: LIMITS.home },
  ];
}

/** The same for the code of phones, run without a phone. */
export async function comparePhoneStarts(folder: string, system: 'android' | 'ios') {
  const start = (bundle: string, awaited: string) => () => {
    const script = join(import.meta.dirname, '..', 'phone', 'start.mjs');
    const files = [join(folder, `${bundle}.js`), join(folder, `${bundle}.cache`)];
    return Number(execFileSync(process.execPath, ['--jitless', script, ...files, awaited]));
  };
  const [look = NaN] = await compare([
    start(system, 'tivra-sign-in'),
    start(`${system}-empty`, 'Nothing'),
  ]);
  return { what: `first look on ${system}, in empty apps`, value: look, limit: LIMITS.phone };
}
