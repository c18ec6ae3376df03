import { chromium } from 'playwright-core';

import { installBrowser } from '../setup.mjs';

export type Renderer = Awaited<ReturnType<typeof startRenderer>>;

/** Turns markup into pixels with the same browser that runs the journeys. */
export async function startRenderer() {
  const browser = await chromium.launch({ executablePath: installBrowser() || undefined });
  const page = await browser.newPage();

  async function render(svg: string, width: number, height: number, type: 'png' | 'jpeg' = 'png') {
    await page.setViewportSize({ width, height });
    const stretched = svg.replace(/width="[^"]+" height="[^"]+"/, 'width="100%" height="100%"');
    await page.setContent(
      `<style>body{margin:0;width:${width}px;height:${height}px}svg{display:block}</style>${stretched}`,
    );
    const shot = { type, omitBackground: type === 'png' } as const;
    return page.screenshot(type === 'jpeg' ? { ...shot, quality: 82 } : shot);
  }

  return { render, stop: () => browser.close() };
}
