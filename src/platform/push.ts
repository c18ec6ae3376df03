import { localEntries } from '@/platform/browserStorage';
import type { Push, PushMessage, PushPermission } from '@/platform/push.types';
import { settings } from '@/platform/settings';
import { system } from '@/platform/system';

const KEY = 'tivra.permission.push';
const token = `browser-${system.uniqueId}`;

type Event = 'message' | 'opened' | 'pressed';
type SentMessage = Partial<PushMessage> & { event?: Event };

const listeners: Record<Event, Set<(message: PushMessage) => void>> = {
  message: new Set(),
  opened: new Set(),
  pressed: new Set(),
};

let stream: EventSource | undefined;

function listen() {
  if (stream || readPermission() !== 'authorized' || typeof EventSource === 'undefined') return;
  stream = new EventSource(`${settings.sandboxUrl}/push/messages?token=${token}`);
  stream.onmessage = ({ data }: MessageEvent<string>) => {
    const { event = 'message', ...message }: SentMessage = JSON.parse(data);
    listeners[event].forEach((listener) => listener({ data: {}, ...message }));
  };
}

const subscribeTo = (event: Event) => (listener: (message: PushMessage) => void) => {
  listen();
  listeners[event].add(listener);
  return () => void listeners[event].delete(listener);
};

function readPermission(): PushPermission {
  const stored = localEntries.getItem(KEY);
  return stored === 'authorized' || stored === 'denied' ? stored : 'not-determined';
}

/**
 * The sandbox sends the messages, and says with `event` whether one arrives or is pressed.
 * The browser's entry "tivra.permission.push" holds the permission.
 */
export const push: Push = {
  getPermission: async () => readPermission(),
  requestPermission: async () => {
    if (readPermission() === 'not-determined') localEntries.setItem(KEY, 'authorized');
    listen();
    return readPermission();
  },
  getToken: async () => token,
  setBadge: async () => undefined,
  getInitialMessage: async () => null,
  onOpened: subscribeTo('opened'),
  onMessage: subscribeTo('message'),
  onPressed: subscribeTo('pressed'),
};
