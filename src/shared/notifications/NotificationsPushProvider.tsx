import { useContext, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';

import { config } from '@/core/config';
import { consumeOpenedPath, OPENED_NOTIFICATION_KEY } from '@/core/notifications';
import { useAuth } from '@/core/session';
import { fastStore } from '@/platform/fastStore';
import { push } from '@/platform/push';
import type { PushMessage } from '@/platform/push.types';
import { BottomSnackbarContext, SnackbarType } from '@qirv-uikit';

import { useOpenLink } from '../hooks';
import { NotificationsPushContext } from './NotificationsPushContext';

/** Texts of push messages may have any length. */
const MAX_LINES = 4;

/** Opens the screen of each pressed notification, once the user is signed in. */
export function NotificationsPushProvider({ children }: { children: ReactNode }) {
  const { isSignout } = useAuth();
  const { showBottomSnackbar } = useContext(BottomSnackbarContext);
  const [openLink] = useOpenLink();
  const [message, setMessage] = useState<PushMessage>();
  const pendingPaths = useRef<string[]>([]);

  const open = (path: string) => openLink(`${config.deepLinkSchema ?? ''}${path}`, true);

  const openOrQueue = useEffectEvent((path: string | null | undefined) => {
    if (!path) return;
    if (isSignout) pendingPaths.current.push(path);
    else void open(path);
  });

  const openPending = useEffectEvent(async () => {
    const latestFirst = pendingPaths.current.splice(0).reverse();
    for (const path of latestFirst) await open(path);
  });

  const handleMessage = useEffectEvent((received: PushMessage) => {
    // It may be meant for the previous user.
    if (isSignout || received.data.notificationType !== 'PURCHASE') return;
    if (received.body) {
      showBottomSnackbar(received.body, SnackbarType.Success, { numberOfLines: MAX_LINES });
    }
    setMessage(received);
  });

  useEffect(() => {
    openOrQueue(consumeOpenedPath());
    const unsubscribers = [
      fastStore.subscribe((key) => {
        if (key === OPENED_NOTIFICATION_KEY) openOrQueue(consumeOpenedPath());
      }),
      push.onPressed(({ data }) => openOrQueue(data.redirectURL || data.link || data.ab_uri)),
      push.onMessage((received) => handleMessage(received)),
    ];
    return () => unsubscribers.forEach((unsubscribe) => unsubscribe());
  }, []);

  useEffect(() => {
    if (!isSignout) void openPending();
  }, [isSignout]);

  useEffect(() => {
    if (!message) return undefined;
    const timer = setTimeout(() => setMessage(undefined));
    return () => clearTimeout(timer);
  }, [message]);

  return <NotificationsPushContext value={{ message }}>{children}</NotificationsPushContext>;
}
