import { closeSdk, initSdk, trackEvent, trackScreen } from '@screeb/react-native';

import { isServiceConnected } from '@/platform/connectedServices';
import { recordedSurvey } from '@/platform/recordedServices';
import type { EventProperties, Survey } from '@/platform/vendors.types';

/** The library's types require a Map, but only an object's own properties reach the native side. */
const toMap = (properties?: EventProperties) =>
  Object.assign(new Map<string, unknown>(), properties);

const screeb: Survey = {
  start: ({ android, ios }, userId) => void initSdk(android, ios, userId),
  track: (name, properties) => void trackEvent(name, toMap(properties)),
  logScreen: async (name) => trackScreen(name),
  close: () => void closeSdk(),
};

export const survey = isServiceConnected('screeb') ? screeb : recordedSurvey;
