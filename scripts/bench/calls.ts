import type { Page } from 'playwright-core';

type Script = { url: string; functions: { ranges: { count: number }[] }[] };

/** Sums the calls of all functions in matching files, from V8's coverage. */
export const sumCalls = (scripts: Script[], file: string): number =>
  scripts
    .filter(({ url }) => url.includes(file))
    .flatMap(({ functions }) => functions.map(({ ranges }) => ranges[0]?.count ?? 0))
    .reduce((sum, count) => sum + count, 0);

/** Counts from now on. */
export async function countCalls(page: Page, file: string) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Debugger.enable');
  await devTools.send('Profiler.enable');
  await devTools.send('Profiler.startPreciseCoverage', { callCount: true });
  const read = async () => {
    const { result } = await devTools.send('Profiler.takePreciseCoverage');
    return sumCalls(result, file);
  };
  return {
    read,
    /** Reads the count while the page is paused at its `debugger` statement. */
    readAtBreakpoint: async () => {
      await new Promise((resolve) => devTools.once('Debugger.paused', resolve));
      const calls = await read();
      // The next page may run in the same process.
      await devTools.send('Debugger.resume');
      return calls;
    },
  };
}
