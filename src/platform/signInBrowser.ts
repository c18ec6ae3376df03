import { dismissAuthSession } from 'expo-web-browser';

import type { SignInBrowser } from '@/platform/signInBrowser.types';

/** The page opens in a window of the browser that the app already runs in. */
export const signInBrowser: SignInBrowser = {
  describe: async () => navigator.userAgent,
  choose: async () => undefined,
  close: dismissAuthSession,
};
