import { createContext, useContext } from 'react';

import type { PushMessage } from '@/platform/push.types';

type NotificationsPush = {
  /** A purchase notification that just arrived in the foreground; reset after one render. */
  message?: PushMessage;
};

export const NotificationsPushContext = createContext<NotificationsPush>({});

export const useNotificationsPush = (): NotificationsPush => useContext(NotificationsPushContext);
