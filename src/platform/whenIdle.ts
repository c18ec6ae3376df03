/** A browser that has nothing to draw may never call itself idle. */
const LONGEST_WAIT = 1000;

/** Runs the task once nothing more urgent goes on; the returned function calls it off. */
export function whenIdle(task: () => void): () => void {
  // Safari cannot tell.
  if (typeof requestIdleCallback === 'undefined') {
    const timer = setTimeout(task);
    return () => clearTimeout(timer);
  }
  const idle = requestIdleCallback(task, { timeout: LONGEST_WAIT });
  return () => cancelIdleCallback(idle);
}
