import * as Notifications from 'expo-notifications';

import type { NotificationAccess, Push, PushMessage, PushPermission } from '@/platform/push.types';

const shownInFront = new Set<string>();
const startedBy = Notifications.getLastNotificationResponse()?.notification;

Notifications.setNotificationHandler({
  handleNotification: async ({ request }) => {
    shownInFront.add(request.identifier);
    return {
      shouldPlaySound: false,
      shouldSetBadge: false,
      shouldShowBanner: true,
      shouldShowList: true,
    };
  },
});

function toMessage({ request }: Notifications.Notification): PushMessage {
  const { title, body, data } = request.content;
  const texts = Object.entries(data ?? {}).filter(
    (entry): entry is [string, string] => typeof entry[1] === 'string',
  );
  return { title: title ?? undefined, body: body ?? undefined, data: Object.fromEntries(texts) };
}

function toPermission({
  status,
  ios,
}: Notifications.NotificationPermissionsStatus): PushPermission {
  if (ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL) return 'provisional';
  if (status === 'granted') return 'authorized';
  return status === 'denied' ? 'denied' : 'not-determined';
}

/** An iPhone lets its owner allow the app's messages and still refuse every way of showing them. */
async function getAccess(): Promise<NotificationAccess> {
  const { granted, canAskAgain, ios } = await Notifications.getPermissionsAsync();
  const isAllowed = ios ? ios.allowsAlert || ios.allowsSound || ios.allowsBadge : granted;
  if (isAllowed) return 'allowed';
  return canAskAgain && !granted ? 'askable' : 'blocked';
}

const subscribeToPresses = (wasInFront: boolean) => (listener: (message: PushMessage) => void) => {
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
    const { identifier } = notification.request;
    if (identifier === startedBy?.request.identifier) return;
    if (shownInFront.has(identifier) === wasInFront) listener(toMessage(notification));
  });
  return () => subscription.remove();
};

export const push: Push = {
  getPermission: async () => toPermission(await Notifications.getPermissionsAsync()),
  requestPermission: async () => toPermission(await Notifications.requestPermissionsAsync()),
  getAccess,
  getToken: async () => String((await Notifications.getDevicePushTokenAsync()).data),
  setBadge: async (count) => void (await Notifications.setBadgeCountAsync(count)),
  getInitialMessage: async () => (startedBy ? toMessage(startedBy) : null),
  onOpened: subscribeToPresses(false),
  onPressed: subscribeToPresses(true),
  onMessage: (listener) => {
    const subscription = Notifications.addNotificationReceivedListener((notification) =>
      listener(toMessage(notification)),
    );
    return () => subscription.remove();
  },
};
