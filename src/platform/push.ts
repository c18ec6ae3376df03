import { readPermission, writePermission } from '@/platform/browser/permissions';
import type { NotificationAccess, Push, PushMessage } from '@/platform/push.types';
import { settings } from '@/platform/settings';
import { system } from '@/platform/system';

const token = `browser-${system.uniqueId}`;

type Event = 'message' | 'opened' | 'pressed';
type SentMessage = Partial<PushMessage> & { event?: Event };

const listeners: Record<Event, Set<(message: PushMessage) => void>> = {
  message: new Set(),
  opened: new Set(),
  pressed: new Set(),
};

let stream: EventSource | undefined;

function openStream() {
  if (stream || readPermission('push') !== 'authorized' || typeof EventSource === 'undefined')
    return;
  stream = new EventSource(`${settings.sandboxUrl}/push/messages?token=${token}`);
  stream.onmessage = ({ data }: MessageEvent<string>) => {
    const { event = 'message', ...message }: SentMessage = JSON.parse(data);
    listeners[event].forEach((listener) => listener({ data: {}, ...message }));
  };
}

const subscribeTo = (event: Event) => (listener: (message: PushMessage) => void) => {
  openStream();
  listeners[event].add(listener);
  return () => void listeners[event].delete(listener);
};

const getPermission: Push['getPermission'] = async () => readPermission('push') ?? 'not-determined';

/** `?notification=purchases` simulates a start by a notification with that path. */
function readInitialMessage(): PushMessage | null {
  const redirectURL = new URLSearchParams(location.search).get('notification');
  return redirectURL ? { data: { redirectURL } } : null;
}

async function getAccess(): Promise<NotificationAccess> {
  const permission = readPermission('push');
  if (permission === 'authorized') return 'allowed';
  return permission === 'denied' ? 'blocked' : 'askable';
}

/** The sandbox sends the notifications. `event` says whether one arrives or is pressed. */
export const push: Push = {
  getPermission,
  requestPermission: async () => {
    if (!readPermission('push')) writePermission('push', 'authorized');
    openStream();
    return getPermission();
  },
  getAccess,
  getToken: async () => token,
  forgetUser: () => undefined,
  setBadge: async () => undefined,
  getInitialMessage: async () => readInitialMessage(),
  onOpened: subscribeTo('opened'),
  onMessage: subscribeTo('message'),
  onPressed: subscribeTo('pressed'),
};
