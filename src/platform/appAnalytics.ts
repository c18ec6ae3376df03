import { recordEvent } from '@/platform/eventRecorder';
import type { AppAnalytics } from '@/platform/vendors.types';

export const appAnalytics: AppAnalytics = {
  logEvent: async (name, properties) => recordEvent('firebase', 'event', name, properties),
  logScreen: async (name) => recordEvent('firebase', 'screen', name),
};
