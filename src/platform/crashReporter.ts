import { recordEvent } from '@/platform/eventRecorder';
import type { CrashReporter } from '@/platform/vendors.types';

export const crashReporter: CrashReporter = {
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
