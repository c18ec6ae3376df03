import { crash, getCrashlytics, log, recordError } from '@react-native-firebase/crashlytics';

import { isServiceConnected } from '@/platform/connectedServices';
import { recordedCrashReporter } from '@/platform/recordedServices';
import type { CrashReporter } from '@/platform/vendors.types';

const crashlytics: CrashReporter = {
  start: () => void getCrashlytics(),
  log: (message) => log(getCrashlytics(), message),
  recordError: (error, name) =>
    recordError(getCrashlytics(), error instanceof Error ? error : new Error(String(error)), name),
  crash: () => crash(getCrashlytics()),
};

export const crashReporter = isServiceConnected('firebase') ? crashlytics : recordedCrashReporter;
