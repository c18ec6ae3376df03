import { createRequire } from 'node:module';

import type { AxeResults, NodeResult } from 'axe-core';
import type { Page } from 'playwright-core';

const checker = createRequire(import.meta.url).resolve('axe-core/axe.min.js');

/** The brand's pairs, which stay although their contrast is below 4.5 to 1. No others do. */
const keptPairs = [
  // The home's current tab, signing out, and the words "run in red" of a menu row.
  '#e84545 on #ffffff',
  // The badge of what is new.
  '#ffffff on #e84545',
  // What came in on the meal card, which also has a sign before it.
  '#559537 on #ffffff',
  // What can be done about a failure.
  '#d75142 on #fff8f7',
  // Hints, units and dates; the placeholder of the search.
  '#7a8085 on #ffffff',
  '#7a8085 on #f2f4f6',
  '#7a8085 on #fff8f7',
  // What is liked, new or refused, each on its own tint.
  '#d75142 on #ffece9',
  '#3f99f7 on #e9faff',
  '#e8722e on #f8e1dc',
  // What cannot be used now.
  '#a1a7ac on #ffffff',
];

/** A main button's words: the checker sees how large they are, but not that their font is bold. */
const largePair = '#ffffff on #d75142';
const isLarge = (fontSize = '') => Number(/([\d.]+)px/.exec(fontSize)?.[1]) >= 18.66;

const isKept = ({ any }: NodeResult) =>
  any.some(({ data }) => {
    const pair = `${data?.fgColor} on ${data?.bgColor}`;
    return keptPairs.includes(pair) || (pair === largePair && isLarge(data?.fontSize));
  });

/** Half faded in, any text is hard to read. */
const standStill = () =>
  Promise.allSettled(
    document
      .getAnimations()
      .filter(({ effect }) => effect?.getComputedTiming().endTime !== Infinity)
      .map(({ finished }) => finished),
  );

/**
 * What keeps somebody out of the page as it stands, each with the part that does. The contrast of
 * what must be scrolled to is not looked at: give the page a tall screen.
 */
export async function findBarriers(page: Page): Promise<string[]> {
  await page.addScriptTag({ path: checker });
  await page.evaluate(standStill);
  const { violations } = await page.evaluate(() =>
    (globalThis as unknown as { axe: { run: () => Promise<AxeResults> } }).axe.run(),
  );
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) =>
      nodes
        .filter((node) => !isKept(node))
        .map(({ html, failureSummary }) => `${id}: ${html.slice(0, 200)} ${failureSummary}`),
    );
}
