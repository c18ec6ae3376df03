import Braze from '@braze/react-native-sdk';

import { settings } from '@/platform/settings';
import { system } from '@/platform/system';
import type { CustomerEngagement } from '@/platform/vendors.types';

const { brazeAndroidApiKey = '', brazeIosApiKey = '', brazeEndpoint = '' } = settings;
Braze.initialize(system.os === 'android' ? brazeAndroidApiKey : brazeIosApiKey, brazeEndpoint);

export const braze: CustomerEngagement = {
  requestPushPermission: () =>
    Braze.requestPushPermission({ alert: true, sound: true, badge: true, provisional: false }),
  changeUser: (userId) => Braze.changeUser(userId),
  logEvent: (name, properties) => Braze.logCustomEvent(name, properties),
  getInitialUrl: () =>
    new Promise((resolve) => {
      Braze.getInitialPushPayload((message) => resolve(message?.url || null));
    }),
};
