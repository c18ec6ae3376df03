import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';

import { refetchQueries } from '../gateway/refetchQueries';
import { useAuth } from '../session';
import { useAppFeatures, useNow } from '../state';

const STALE_AFTER = 3_600_000;

/** When the app returns, a request that the system has cut off may not have failed yet. */
const RETRY_DELAY = 3000;

/**
 * Keeps visible data fresh: refetches everything after an hour away or on another day, and
 * otherwise only what has failed.
 */
export function StaleDataManager() {
  const client = useApolloClient();
  const { isSignout } = useAuth();
  const { appState, isOffline } = useAppFeatures().appFeatures;
  const today = new Date(useNow()).toDateString();
  const canFetch = !isSignout && !isOffline && appState !== 'background';
  const dayOfData = useRef(today);
  const leftAt = useRef<number>(undefined);

  const update = useEffectEvent((timeAway: number) => {
    const isStale = timeAway >= STALE_AFTER || dayOfData.current !== today;
    dayOfData.current = today;
    refetchQueries(client, isStale ? 'all' : 'failed');
    return setTimeout(() => refetchQueries(client, 'failed'), RETRY_DELAY);
  });

  useEffect(() => {
    if (!canFetch) return;
    // At the start, everything is being fetched anyway.
    const timer = leftAt.current && update(Date.now() - leftAt.current);
    return () => {
      clearTimeout(timer);
      leftAt.current = Date.now();
    };
  }, [canFetch, today]);

  return null;
}
