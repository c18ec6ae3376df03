import { getAnalytics, logEvent, logScreenView } from '@react-native-firebase/analytics';

import { isConnected } from '@/platform/connectedServices';
import { recordedAppAnalytics } from '@/platform/recordedServices';
import type { AppAnalytics } from '@/platform/vendors.types';

const firebase: AppAnalytics = {
  logEvent: async (name, properties) => logEvent(getAnalytics(), name, properties),
  logScreen: (name) => logScreenView(getAnalytics(), { screen_name: name }),
};

export const appAnalytics = isConnected('firebase') ? firebase : recordedAppAnalytics;
