import { fastStore } from '@/platform/fastStore';
import { push } from '@/platform/push';

/** Stores the data of the notification that opened the app, until it is handled. */
export const OPENED_NOTIFICATION_KEY = 'push_notif_data';

/** Never unsubscribes: the listener is needed as long as the process lives. */
export function storeOpenedNotification() {
  push.onOpened(({ data }) => {
    if (Object.keys(data).length === 0) return;
    fastStore.set(OPENED_NOTIFICATION_KEY, JSON.stringify(data));
  });
}

/** Returns the path of the opened notification, once. Unreadable data is dropped. */
export function consumeOpenedPath(): string | null {
  const record = fastStore.get(OPENED_NOTIFICATION_KEY);
  if (record === null) return null;
  fastStore.remove(OPENED_NOTIFICATION_KEY);
  try {
    const data: { redirectURL?: unknown } | null = JSON.parse(record);
    return typeof data?.redirectURL === 'string' ? data.redirectURL : null;
  } catch {
    return null;
  }
}
