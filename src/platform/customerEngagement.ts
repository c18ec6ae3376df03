import { recordEvent } from '@/platform/eventRecorder';
import type { CustomerEngagement } from '@/platform/vendors.types';

export const customerEngagement: CustomerEngagement = {
  requestPushPermission: () => recordEvent('braze', 'permission', 'push'),
  changeUser: (userId) => recordEvent('braze', 'user', userId),
  logEvent: (name, properties) => recordEvent('braze', 'event', name, properties),
  getInitialUrl: async () => null,
};
