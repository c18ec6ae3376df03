export type PushPermission = 'authorized' | 'provisional' | 'denied' | 'not-determined';

/** Whether notifications may be shown. "blocked" can only be changed in the phone's settings. */
export type NotificationAccess = 'allowed' | 'askable' | 'blocked';

export type PushMessage = {
  title?: string;
  body?: string;
  data: Record<string, string>;
};

type Listener = (message: PushMessage) => void;
type Subscribe = (listener: Listener) => () => void;

export type Push = {
  getPermission: () => Promise<PushPermission>;
  requestPermission: () => Promise<PushPermission>;
  getAccess: () => Promise<NotificationAccess>;
  getToken: () => Promise<string>;
  /** For a sign-out: dismisses all notifications, and deletes the token so that no more arrive. */
  forgetUser: () => void;
  setBadge: (count: number) => Promise<void>;
  /** The notification that started the app. */
  getInitialMessage: () => Promise<PushMessage | null>;
  /** A press on a notification that brought the app back to the foreground. */
  onOpened: Subscribe;
  /** A notification that arrived in the foreground. */
  onMessage: Subscribe;
  /** A press on a notification that was shown in the foreground. */
  onPressed: Subscribe;
};
