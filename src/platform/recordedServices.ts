import { recordEvent } from '@/platform/eventRecorder';
import type {
  AppAnalytics,
  CrashReporter,
  CustomerEngagement,
  ProductAnalytics,
  Survey,
} from '@/platform/vendors.types';

/** These replace the third-party services in browsers, and in builds that don't include them. */

export const recordedAppAnalytics: AppAnalytics = {
  logEvent: async (name, properties) => recordEvent('firebase', 'event', name, properties),
  logScreen: async (name) => recordEvent('firebase', 'screen', name),
};

export const recordedCrashReporter: CrashReporter = {
  start: () => undefined,
  log: (message) => recordEvent('crashlytics', 'log', message),
  recordError: (error, name) =>
    recordEvent('crashlytics', 'error', name, { message: String(error) }),
  crash: () => {
    recordEvent('crashlytics', 'crash', 'test');
    setTimeout(() => {
      throw new Error('Test crash');
    });
  },
};

export const recordedCustomerEngagement: CustomerEngagement = {
  requestPushPermission: () => recordEvent('braze', 'permission', 'push'),
  changeUser: (userId) => recordEvent('braze', 'user', userId),
  logEvent: (name, properties) => recordEvent('braze', 'event', name, properties),
};

export const recordedProductAnalytics: ProductAnalytics = {
  init: async () => recordEvent('amplitude', 'init', 'init'),
  track: (name, properties) => recordEvent('amplitude', 'event', name, properties),
  setUserId: (userId) => recordEvent('amplitude', 'user', userId),
  setDeviceId: (deviceId) => recordEvent('amplitude', 'device', deviceId),
  identify: (userProperties) => recordEvent('amplitude', 'identify', 'identify', userProperties),
  reset: () => recordEvent('amplitude', 'reset', 'reset'),
};

export const recordedSurvey: Survey = {
  start: (_channelIds, userId) => recordEvent('screeb', 'start', userId),
  track: (name, properties) => recordEvent('screeb', 'event', name, properties),
  logScreen: async (name) => recordEvent('screeb', 'screen', name),
  close: () => recordEvent('screeb', 'close', 'close'),
};
