import { createRequire } from 'node:module';

import type { AxeResults, NodeResult, RunOptions } from 'axe-core';
import type { Page } from 'playwright-core';

type Checker = { run: (options: RunOptions) => Promise<AxeResults> };

const axePath = createRequire(import.meta.url).resolve('axe-core/axe.min.js');

/** Labels of primary buttons. They are bold, so they count as large text, which axe can't tell. */
const allowedOnLargeText = ['#ffffff on #e84545', '#ffffff on #d75142'];
const isLarge = (fontSize = '') => Number(/([\d.]+)px/.exec(fontSize)?.[1]) >= 18.66;

const isFalsePositive = ({ any }: NodeResult) =>
  any.some(
    ({ data }) =>
      allowedOnLargeText.includes(`${data?.fgColor} on ${data?.bgColor}`) &&
      isLarge(data?.fontSize),
  );

/** Waits for animations, as half-faded text fails the contrast check. */
const finishAnimations = () =>
  Promise.allSettled(
    document
      .getAnimations()
      .filter(({ effect }) => effect?.getComputedTiming().endTime !== Infinity)
      .map(({ finished }) => finished),
  );

/**
 * The page's serious accessibility violations, with the elements that cause them. Contrast is not
 * checked outside the viewport: use a tall one.
 */
export async function findViolations(page: Page): Promise<string[]> {
  await page.addScriptTag({ path: axePath });
  await page.evaluate(finishAnimations);
  const { violations } = await page.evaluate(() =>
    (globalThis as unknown as { axe: Checker }).axe.run({ resultTypes: ['violations'] }),
  );
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) =>
      nodes
        .filter((node) => !isFalsePositive(node))
        .map(({ html, failureSummary }) => `${id}: ${html.slice(0, 200)} ${failureSummary}`),
    );
}
