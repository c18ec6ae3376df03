import { useEffect } from 'react';

import { brightness } from '@/platform/brightness';

const ignore = () => undefined;

/** Lights the screen fully while its caller is open, and gives the light back unless told not to. */
export function useSetMaxBrightness(restore = true) {
  useEffect(() => {
    const raised = brightness.raise().catch(ignore);
    if (!restore) return undefined;
    return () => void raised.then(brightness.restore).catch(ignore);
  }, [restore]);
}
