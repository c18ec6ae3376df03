import { recordEvent } from '@/platform/eventRecorder';
import type { Survey } from '@/platform/vendors.types';

export const survey: Survey = {
  start: (_channelIds, userId) => recordEvent('screeb', 'start', userId),
  track: (name, properties) => recordEvent('screeb', 'event', name, properties),
  logScreen: async (name) => recordEvent('screeb', 'screen', name),
  close: () => recordEvent('screeb', 'close', 'close'),
};
