import { recordEvent } from '@/platform/eventRecorder';
import type { ProductAnalytics } from '@/platform/vendors.types';

export const productAnalytics: ProductAnalytics = {
  init: async () => recordEvent('amplitude', 'init', 'init'),
  track: (name, properties) => recordEvent('amplitude', 'event', name, properties),
  setUserId: (userId) => recordEvent('amplitude', 'user', userId),
  setDeviceId: (deviceId) => recordEvent('amplitude', 'device', deviceId),
  identify: (userProperties) => recordEvent('amplitude', 'identify', 'identify', userProperties),
  reset: () => recordEvent('amplitude', 'reset', 'reset'),
};
