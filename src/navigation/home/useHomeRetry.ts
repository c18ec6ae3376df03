import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppFeatures } from '@/core/state';

import type { HomeTabs } from './useInitTabBar';

/** Backoff in seconds; the last delay repeats. */
const RETRY_DELAYS = [2, 5, 10, 30, 60];

/** Retries the home's failed queries with backoff while the app is online and in the foreground. */
export function useHomeRetry({ hasFailed, error, refetch }: HomeTabs) {
  const { isOffline, appState } = useAppFeatures().appFeatures;
  const canFetch = !isOffline && appState !== 'background';
  const isDue = hasFailed && canFetch;
  const attempts = useRef(0);
  const retry = useEffectEvent(async () => {
    const results = await refetch();
    if (results.every(({ status }) => status === 'fulfilled')) attempts.current = 0;
  });

  useEffect(() => {
    attempts.current = 0;
  }, [canFetch]);

  useEffect(() => {
    if (!isDue) return;
    const delay = RETRY_DELAYS[attempts.current] ?? RETRY_DELAYS.at(-1) ?? 0;
    attempts.current += 1;
    const timer = setTimeout(() => void retry(), delay * 1000);
    return () => clearTimeout(timer);
    // `error` is a new object after each failure, which schedules the next attempt.
  }, [isDue, error]);
}
