import type { Browser, BrowserContext, Page } from 'playwright-core';

import { countCalls } from './calls.ts';
import { EXPECTED_CALLS, median, type Row } from './rows.ts';

type State = Awaited<ReturnType<BrowserContext['storageState']>>;
/** A start ends when the element that matches `selector` is readable. */
type Start = { url: string; selector: string; state?: State };

/** Phones are slower than this computer. */
const CPU_THROTTLING = 4;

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

async function createSignedInState(browser: Browser, url: string): Promise<State> {
  const page = await openPhone(browser);
  await signIn(page, url, 'camille.morel');
  await page.getByTestId('tivra-purchase-see-all-transactions-cta').waitFor();
  // The cache is persisted with a delay.
  await page.waitForTimeout(3000);
  const state = await page.context().storageState({ indexedDB: true });
  await page.context().close();
  return state;
}

/** Counts the calls, with reduced motion: fades take time but no calls. */
async function countStart(browser: Browser, { url, selector, state }: Start): Promise<number> {
  const page = await openPhone(browser, { storageState: state, reducedMotion: 'reduce' });
  await page.addInitScript((awaited) => {
    new MutationObserver((_changes, observer) => {
      if (!canRead(awaited)) return;
      observer.disconnect();
      // Pauses the page while the calls are read.
      debugger;
    }).observe(document, { childList: true, subtree: true, attributes: true });
  }, selector);
  const calls = await countCalls(page, '/_expo/');
  const pendingCount = calls.readAtBreakpoint();
  // Not awaited: the page pauses before it has loaded.
  page.goto(url).catch(() => undefined);
  const count = await pendingCount;
  await page.context().close();
  return count;
}

/** Milliseconds from navigation to the first readable frame, as measured by the page. */
async function timeStart(browser: Browser, { url, selector, state }: Start): Promise<number> {
  const page = await openPhone(browser, { storageState: state });
  await page.addInitScript((awaited) => {
    const checkFrame = () => {
      if (!canRead(awaited)) return void requestAnimationFrame(checkFrame);
      performance.mark('readable');
    };
    requestAnimationFrame(checkFrame);
  }, selector);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_THROTTLING });
  await page.goto(url);
  const readableAt = await page.waitForFunction(
    () => performance.getEntriesByName('readable')[0]?.startTime,
  );
  const time = (await readableAt.jsonValue()) ?? NaN;
  await page.context().close();
  return time;
}

export async function measureBrowserStarts(browser: Browser, url: string): Promise<Row[]> {
  const state = await createSignedInState(browser, url);
  const signInButton = '[data-testid="tivra-sign-in"]';
  const slide = '[role="group"]';
  const walletCard = '[data-testid="tivra-uikit-wallet-card"]';
  const expected = EXPECTED_CALLS.browser;
  const starts: [string, number, Start][] = [
    ['static welcome screen', expected.staticWelcome, { url, selector: signInButton }],
    ['interactive welcome screen', expected.interactiveWelcome, { url, selector: slide }],
    ['home in a browser', expected.home, { url, selector: walletCard, state }],
  ];
  const rows: Row[] = [];
  for (const [what, expectedCalls, start] of starts) {
    const times: number[] = [];
    while (times.length < 3) times.push(await timeStart(browser, start));
    rows.push({
      what,
      calls: await countStart(browser, start),
      expected: expectedCalls,
      ms: median(times),
    });
  }
  return rows;
}
