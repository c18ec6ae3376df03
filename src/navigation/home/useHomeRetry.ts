import { useEffect, useEffectEvent } from 'react';

import { useAppFeatures } from '@/core/records';

import type { useInitTabBar } from './useInitTabBar';

/** Asks again for what the home could not read, as soon as there may be an answer. */
export function useHomeRetry({ error, refetch }: ReturnType<typeof useInitTabBar>) {
  const { isOffline, appState } = useAppFeatures().appFeatures;
  const mayBeAnswered = !isOffline && appState !== 'background';
  const retry = useEffectEvent(() => {
    if (error) void refetch();
  });

  useEffect(() => {
    if (mayBeAnswered) retry();
  }, [mayBeAnswered]);
}
