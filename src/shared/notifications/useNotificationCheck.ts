import { useEffect, useEffectEvent, useRef } from 'react';

import { track } from '@/core/analytics';
import { useRegisterDevice } from '@/core/notifications';
import { useAuth } from '@/core/session';
import { getNow, setAppFeatures, useAppFeatures } from '@/core/state';
import { StorageTools } from '@/core/storage/StorageTools';
import { links } from '@/platform/links';
import { plainStore } from '@/platform/plainStore';
import { push } from '@/platform/push';
import { system } from '@/platform/system';

import {
  recordAnswered,
  recordPostponed,
  shouldPrompt,
  type NotificationPrompts,
} from './notificationPrompts';

const COUNT = StorageTools.TIVRA_NOTIFICATION_ASKED_HASBEENSHOWN_COUNT;
const DATE = StorageTools.TIVRA_NOTIFICATION_ASKED_DATE;

async function readPrompts(): Promise<NotificationPrompts> {
  const [count, date] = await Promise.all([plainStore.get(COUNT), plainStore.get(DATE)]);
  return { count, date };
}

async function writePrompts({ count, date }: NotificationPrompts) {
  if (count !== null) await plainStore.set(COUNT, count);
  if (date !== null) await plainStore.set(DATE, date);
}

async function promptIfDue() {
  const isAllowed = (await push.getAccess()) === 'allowed';
  setAppFeatures({ notificationModal: !isAllowed && shouldPrompt(await readPrompts(), getNow()) });
}

async function setAskLater() {
  void track('authorizeNotificationsLater');
  await writePrompts(recordPostponed(await readPrompts(), getNow()));
  setAppFeatures({ notificationModal: false });
}

const warn = (error: unknown) => console.warn('Notifications could not be checked: ', error);

/** Decides when to ask for notifications, and tracks the system's permission. */
export function useNotificationCheck() {
  const { appState, notificationModal } = useAppFeatures().appFeatures;
  const { isSignout } = useAuth();
  const { registerDevice } = useRegisterDevice();
  const wasAllowed = useRef(true);
  const isInForeground = appState === 'active' || appState === 'unknown';

  const syncAccess = async () => {
    const isAllowed = (await push.getAccess()) === 'allowed';
    // The sign-in only registers a phone that already allows notifications.
    if (isAllowed && !wasAllowed.current && !isSignout) void registerDevice();
    wasAllowed.current = isAllowed;
    setAppFeatures({
      notificationsEnabled: isAllowed,
      ...(isAllowed && { notificationModal: false }),
    });
  };

  const setEnable = async () => {
    void track('authorizeNotifications');
    const before = await push.getAccess();
    await push.requestPermission();
    const after = await push.getAccess();
    // Android reports only after a request that it no longer shows the prompt.
    if ((system.os === 'ios' ? before : after) === 'blocked') await links.openAppSettings();
    await writePrompts(recordAnswered(getNow()));
    await syncAccess();
    setAppFeatures({ notificationModal: false });
  };

  const onForeground = useEffectEvent(syncAccess);
  useEffect(() => {
    if (isInForeground) onForeground().catch(warn);
  }, [isInForeground]);

  useEffect(() => {
    if (!notificationModal) promptIfDue().catch(warn);
  }, [notificationModal]);

  return { setAskLater, setEnable };
}
