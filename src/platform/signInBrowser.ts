import { dismissAuthSession } from 'expo-web-browser';

import type { SignInBrowser } from '@/platform/signInBrowser.types';

// After a reload, nothing would handle the page's redirect.
if (typeof document !== 'undefined') addEventListener('pagehide', dismissAuthSession);

/** The page opens in a window of the browser that the app already runs in. */
export const signInBrowser: SignInBrowser = {
  describe: async () => navigator.userAgent,
  choose: async () => undefined,
  close: dismissAuthSession,
  showAgain: async () => false,
  mayRedirectLater: false,
};
