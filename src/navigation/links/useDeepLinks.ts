import { useEffect, useEffectEvent } from 'react';

import { useAuth } from '@/core/session';
import { whenIdle } from '@/platform/whenIdle';

import { useDeepLinkContext } from './DeepLinkContext';

/** Lets the current transition settle: a second one right after it looks like a flicker. */
const DELAY = 300;

/** Opens the queued links one by one, once the user is signed in and the home is ready. */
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
      // No delay: it would pull users off whatever they had opened in the meantime.
      void open();
      return undefined;
    }
    let timer: ReturnType<typeof setTimeout> | undefined;
    const cancelIdle = whenIdle(() => {
      timer = setTimeout(() => void open(), DELAY);
    });
    return () => {
      cancelIdle();
      clearTimeout(timer);
    };
  }, [next]);
}
