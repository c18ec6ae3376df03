import { useDeferredValue, type ReactNode } from 'react';

/**
 * What nobody sees at once: it is drawn right after everything else has been shown. Its place, or an
 * entrance that hides it, keeps the screen from jumping.
 */
export function Later({ children }: { children: ReactNode }) {
  const isDue = useDeferredValue(true, false);
  return isDue && children;
}
