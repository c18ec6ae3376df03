import type { Page } from 'playwright-core';

/** Records the durations of long tasks (over 50 ms) from now on. */
export const watchLongTasks = (page: Page) =>
  page.evaluateHandle(() => {
    const durations: number[] = [];
    new PerformanceObserver((list) => {
      durations.push(...list.getEntries().map(({ duration }) => duration));
    }).observe({ type: 'longtask' });
    return durations;
  });
