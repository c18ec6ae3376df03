import { useEffect } from 'react';

import { foreground } from '@/platform/foreground';

import { updateNow, useNow } from '../state';

/** Updates the app's "now" at midnight and when the app returns to the foreground. */
export function ClockManager() {
  const now = useNow();

  useEffect(() => {
    const midnight = new Date(now).setHours(24, 0, 0, 0);
    const timer = setTimeout(updateNow, midnight - Date.now());
    return () => clearTimeout(timer);
  }, [now]);

  useEffect(
    () =>
      foreground.subscribe((state) => {
        if (state === 'active') updateNow();
      }),
    [],
  );

  return null;
}
