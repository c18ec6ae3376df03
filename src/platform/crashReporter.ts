import { recordEvent } from './eventRecorder';
import type { CrashReporter } from './vendors.types';

export const crashReporter: CrashReporter = {
  log: (message) => recordEvent('crashlytics', 'log', message),
  recordError: (error, name) =>
    recordEvent('crashlytics', 'error', name, { message: String(error) }),
};
