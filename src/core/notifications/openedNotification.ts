import { fastStore } from '@/platform/fastStore';
import { push } from '@/platform/push';

/** Holds the data of the notification whose press opened the app, until somebody acts on it. */
export const OPENED_NOTIFICATION_KEY = 'push_notif_data';

/** Lasts as long as the process. */
export function keepOpenedNotification() {
  push.onOpened(({ data }) => {
    if (Object.keys(data).length === 0) return;
    fastStore.set(OPENED_NOTIFICATION_KEY, JSON.stringify(data));
  });
}

/** Where the opened notification leads, told once; a record that cannot be read is dropped. */
export function takeOpenedPath(): string | null {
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
