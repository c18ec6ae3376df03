import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppFeatures } from '@/core/state';

import type { HomeTabs } from './useInitTabBar';

/** Backoff in seconds; the last delay repeats. */
const RETRY_DELAYS = [2, 5, 10, 30, 60];

/** Retries the home's failed queries with backoff while the app is online and in the foreground. */
export function useHomeRetry({ hasFailed, error, refetch }: HomeTabs) {
  const { isOffline, appState } = useAppFeatures().appFeatures;
  const mayBeAnswered = !isOffline && appState !== 'background';
  const isDue = hasFailed && mayBeAnswered;
  const attempts = useRef(0);
  const retry = useEffectEvent(async () => {
    const ends = await refetch();
    if (ends.every(({ status }) => status === 'fulfilled')) attempts.current = 0;
  });

  useEffect(() => {
    attempts.current = 0;
  }, [mayBeAnswered]);

  useEffect(() => {
    if (!isDue) return;
    const pause = RETRY_DELAYS[attempts.current] ?? RETRY_DELAYS.at(-1) ?? 0;
    attempts.current += 1;
    const timer = setTimeout(() => void retry(), pause * 1000);
    return () => clearTimeout(timer);
    // `error` is a new object after each failure, which schedules the next attempt.
  }, [isDue, error]);
}
