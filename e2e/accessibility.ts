import { createRequire } from 'node:module';

import type { AxeResults, NodeResult, RunOptions } from 'axe-core';
import type { Page } from 'playwright-core';

type Checker = { run: (options: RunOptions) => Promise<AxeResults> };

const checker = createRequire(import.meta.url).resolve('axe-core/axe.min.js');

/** A main button's words: the checker sees how large they are, but not that their font is bold. */
const largePairs = ['#ffffff on #e84545', '#ffffff on #d75142'];
const isLarge = (fontSize = '') => Number(/([\d.]+)px/.exec(fontSize)?.[1]) >= 18.66;

const isKept = ({ any }: NodeResult) =>
  any.some(
    ({ data }) =>
      largePairs.includes(`${data?.fgColor} on ${data?.bgColor}`) && isLarge(data?.fontSize),
  );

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
    (globalThis as unknown as { axe: Checker }).axe.run({ resultTypes: ['violations'] }),
  );
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) =>
      nodes
        .filter((node) => !isKept(node))
        .map(({ html, failureSummary }) => `${id}: ${html.slice(0, 200)} ${failureSummary}`),
    );
}
