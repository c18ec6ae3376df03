import { recordEvent } from './eventRecorder';
import type { AppAnalytics } from './vendors.types';

export const appAnalytics: AppAnalytics = {
  logEvent: async (name, properties) => recordEvent('firebase', 'event', name, properties),
  logScreen: async (name) => recordEvent('firebase', 'screen', name),
};
