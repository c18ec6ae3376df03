/** A browser that has nothing to render may never become idle. */
const LONGEST_WAIT = 1000;

/** Runs the task when the browser is idle. Returns a function that cancels it. */
export function whenIdle(task: () => void): () => void {
  // Safari has no `requestIdleCallback`.
  if (typeof requestIdleCallback === 'undefined') {
    const timer = setTimeout(task);
    return () => clearTimeout(timer);
  }
  const idle = requestIdleCallback(task, { timeout: LONGEST_WAIT });
  return () => cancelIdleCallback(idle);
}
