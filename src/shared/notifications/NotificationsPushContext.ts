import { createContext, useContext } from 'react';

import type { PushMessage } from '@/platform/push.types';

type NotificationsPush = {
  /** A purchase message that has just arrived in front of the user; gone at the next drawing. */
  message?: PushMessage;
};

export const NotificationsPushContext = createContext<NotificationsPush>({});

export const useNotificationsPush = (): NotificationsPush => useContext(NotificationsPushContext);
