import type { Browser, BrowserContext, Page } from 'playwright-core';

import { countCalls } from './calls.ts';
import { CALLS, middle, type Row } from './rows.ts';

type State = Awaited<ReturnType<BrowserContext['storageState']>>;
type Start = { url: string; awaited: string; state?: State };

/** CPU throttling: phones are slower than this computer. */
const SLOWED = 4;

export async function openPhone(
  browser: Browser,
  options: { storageState?: State; reducedMotion?: 'reduce' } = {},
): Promise<Page> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    ...options,
  });
  await context.addInitScript(() => {
    localStorage.setItem('@TIVRA_onBoardingHasBeenShown', 'true');
    localStorage.setItem('@TIVRA_notificationAskedHasBeenShownCount', '2');
    globalThis.canRead = (selector) => {
      let element = document.querySelector(selector);
      if (!element) return false;
      while (element && getComputedStyle(element).opacity === '1') element = element.parentElement;
      return !element;
    };
  });
  return context.newPage();
}

declare global {
  /** Whether the element is on the page, with nothing around it still transparent. */
  var canRead: (selector: string) => boolean;
}

export async function signIn(page: Page, url: string, login: string): Promise<void> {
  await page.goto(url);
  const popup = page.waitForEvent('popup');
  await page.getByTestId('tivra-sign-in').click();
  await (await popup).locator(`[data-login="${login}"]`).click();
}

async function keepSignedIn(browser: Browser, url: string): Promise<State> {
  const page = await openPhone(browser);
  await signIn(page, url, 'camille.morel');
  await page.getByTestId('tivra-purchase-see-all-transactions-cta').waitFor();
  // The cache is persisted with a delay.
  await page.waitForTimeout(3000);
  const state = await page.context().storageState({ indexedDB: true });
  await page.context().close();
  return state;
}

/** Counts calls until `awaited` is readable, with reduced motion: fades take time but no calls. */
async function countStart(browser: Browser, { url, awaited, state }: Start): Promise<number> {
  const page = await openPhone(browser, { storageState: state, reducedMotion: 'reduce' });
  await page.addInitScript((selector) => {
    new MutationObserver((_changes, observer) => {
      if (!canRead(selector)) return;
      observer.disconnect();
      // Pauses the page while the calls are read.
      debugger;
    }).observe(document, { childList: true, subtree: true, attributes: true });
  }, awaited);
  const calls = await countCalls(page, '/_expo/');
  const atStop = calls.readAtStop();
  // Not awaited: the page pauses before it has loaded.
  page.goto(url).catch(() => undefined);
  const count = await atStop;
  await page.context().close();
  return count;
}

/** From navigation to the first frame in which `awaited` is readable, as measured by the page. */
async function timeStart(browser: Browser, { url, awaited, state }: Start): Promise<number> {
  const page = await openPhone(browser, { storageState: state });
  await page.addInitScript((selector) => {
    const look = () => {
      if (!canRead(selector)) return void requestAnimationFrame(look);
      performance.mark('shown');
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

export async function measureBrowserStarts(browser: Browser, url: string): Promise<Row[]> {
  const state = await keepSignedIn(browser, url);
  const home = '[data-testid="tivra-uikit-wallet-card"]';
  const known = CALLS.browser;
  const starts: [string, number, Start][] = [
    ['static welcome screen', known.look, { url, awaited: '[data-testid="tivra-sign-in"]' }],
    ['interactive welcome screen', known.answer, { url, awaited: '[role="group"]' }],
    ['home in a browser', known.home, { url, awaited: home, state }],
  ];
  const rows: Row[] = [];
  for (const [what, calls, start] of starts) {
    const times: number[] = [];
    while (times.length < 3) times.push(await timeStart(browser, start));
    rows.push({
      what,
      calls: await countStart(browser, start),
      known: calls,
      ms: middle(times),
    });
  }
  return rows;
}
