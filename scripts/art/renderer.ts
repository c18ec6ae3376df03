import { existsSync } from 'node:fs';

import { chromium } from 'playwright-core';

const candidates = [process.env['CHROMIUM_PATH'], '/usr/bin/chromium', '/usr/bin/google-chrome'];

export type Renderer = Awaited<ReturnType<typeof startRenderer>>;

/** Turns markup into pixels with the same browser that runs the journeys. */
export async function startRenderer() {
  const executablePath = candidates.find((path) => path && existsSync(path));
  const browser = await chromium.launch(executablePath ? { executablePath } : {});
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
