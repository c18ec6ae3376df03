import { useDeferredValue, type ReactNode } from 'react';

/**
 * Defers content that isn't visible at first until the first render is done. Reserve its space, or
 * bring it in with an animation, so that the layout doesn't jump.
 */
export function Deferred({ children }: { children: ReactNode }) {
  const isDue = useDeferredValue(true, false);
  return isDue && children;
}
