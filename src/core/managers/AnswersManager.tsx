import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';

import { askAgain } from '../gateway/askAgain';
import { useAppFeatures, useNow } from '../records';
import { useAuth } from '../session';

const LONG = 3_600_000;

/** When the app returns, a request that the system has cut off may not have failed yet. */
const PAUSE = 3000;

/**
 * Keeps visible data fresh: refetches everything after an hour away or on another day, and
 * otherwise only what has failed.
 */
export function AnswersManager() {
  const client = useApolloClient();
  const { isSignout } = useAuth();
  const { appState, isOffline } = useAppFeatures().appFeatures;
  const today = new Date(useNow()).toDateString();
  const mayAsk = !isSignout && !isOffline && appState !== 'background';
  const dayOfAnswers = useRef(today);
  const leftAt = useRef<number>(undefined);

  const update = useEffectEvent((timeAway: number) => {
    const isOld = timeAway >= LONG || dayOfAnswers.current !== today;
    dayOfAnswers.current = today;
    askAgain(client, isOld ? 'all' : 'failed');
    return setTimeout(() => askAgain(client, 'failed'), PAUSE);
  });

  useEffect(() => {
    if (!mayAsk) return;
    // At the start, everything is being fetched anyway.
    const timer = leftAt.current && update(Date.now() - leftAt.current);
    return () => {
      clearTimeout(timer);
      leftAt.current = Date.now();
    };
  }, [mayAsk, today]);

  return null;
}
