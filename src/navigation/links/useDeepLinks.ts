import { useEffect, useEffectEvent } from 'react';

import { useAuth } from '@/core/session';
import { whenIdle } from '@/platform/whenIdle';

import { useDeepLinkContext } from './DeepLinkContext';

/** Lets the open screen settle first: a second move at once would look like a flicker. */
const DELAY = 300;

/** Opens the waiting links one by one, once somebody is signed in and the home stands. */
export function useDeepLinks(currentRouteName: string | undefined) {
  const { isSignout, loading } = useAuth();
  const { deepLinksState, removeDeepLink, isHomeScreenReady } = useDeepLinkContext();
  const isReady = isHomeScreenReady && currentRouteName !== undefined && !isSignout && !loading;
  const next = isReady ? deepLinksState[0] : undefined;

  const open = useEffectEvent(async () => {
    if (!next) return;
    try {
      await next.action();
    } catch (error) {
      console.warn('A link could not be opened: ', error);
    } finally {
      removeDeepLink(next.id);
    }
  });

  useEffect(() => {
    if (!next) return undefined;
    if (next.isEarly) {
      // Any later it would take people away from what they have opened on the home meanwhile.
      void open();
      return undefined;
    }
    let timer: ReturnType<typeof setTimeout> | undefined;
    const callOff = whenIdle(() => {
      timer = setTimeout(() => void open(), DELAY);
    });
    return () => {
      callOff();
      clearTimeout(timer);
    };
  }, [next]);
}
