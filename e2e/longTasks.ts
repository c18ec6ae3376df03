import type { Page } from 'playwright-core';

/** From now on, the milliseconds of each piece of work that keeps the page busy for over 50. */
export const watchLongTasks = (page: Page) =>
  page.evaluateHandle(() => {
    const durations: number[] = [];
    new PerformanceObserver((list) => {
      durations.push(...list.getEntries().map(({ duration }) => duration));
    }).observe({ type: 'longtask' });
    return durations;
  });
