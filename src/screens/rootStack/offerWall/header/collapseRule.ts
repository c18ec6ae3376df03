/** Smaller moves between two scroll events are jitter from a resting finger. */
const DEAD_ZONE_UP = 10;
const DEAD_ZONE_DOWN = 10;

/** Height of the bars below the search bar. */
const BARS_HEIGHT = 36 + 32;

export const collapseThreshold = (headerHeight: number) => headerHeight + BARS_HEIGHT;

/** Whether the header is collapsed after the list has scrolled from one offset to the next. */
export function isCollapsedAfter(
  wasCollapsed: boolean,
  scroll: { from: number; to: number; threshold: number },
): boolean {
  'worklet';
  const { from, to, threshold } = scroll;
  if (from > to + DEAD_ZONE_UP) return false;
  if (to >= 3 * threshold && from < to - DEAD_ZONE_DOWN) return true;
  return wasCollapsed;
}
