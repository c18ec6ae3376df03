/** A browser that has nothing to render may never become idle. */
const TIMEOUT = 1000;

/** Runs the task when the browser is idle. Returns a function that cancels it. */
export function whenIdle(task: () => void): () => void {
  // Safari has no `requestIdleCallback`.
  if (typeof requestIdleCallback === 'undefined') {
    const timer = setTimeout(task);
    return () => clearTimeout(timer);
  }
  const idle = requestIdleCallback(task, { timeout: TIMEOUT });
  return () => cancelIdleCallback(idle);
}
