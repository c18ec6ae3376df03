import {
  dismissAuthSession,
  getCustomTabsSupportingBrowsersAsync,
  warmUpAsync,
} from 'expo-web-browser';

import { browserPage } from '@/platform/browserPage';
import type { CustomTabBrowser, SignInBrowser } from '@/platform/signInBrowser.types';
import { system } from '@/platform/system';

const packages: Record<CustomTabBrowser, string> = {
  chromeCustomTab: 'com.android.chrome',
  samsungCustomTab: 'com.sec.android.app.sbrowser',
  firefoxCustomTab: 'org.mozilla.firefox',
};

export const signInBrowser: SignInBrowser = {
  describe: async () =>
    system.os === 'android' ? JSON.stringify(await getCustomTabsSupportingBrowsersAsync()) : '',
  choose: async (allowed) => {
    if (system.os !== 'android') return undefined;
    const { browserPackages, preferredBrowserPackage } =
      await getCustomTabsSupportingBrowsersAsync();
    const usable = allowed
      ? allowed.map((browser) => packages[browser]).filter((name) => browserPackages.includes(name))
      : browserPackages;
    if (usable.length === 0) return null;

    const isPreferredUsable = preferredBrowserPackage && usable.includes(preferredBrowserPackage);
    const chosen = isPreferredUsable ? preferredBrowserPackage : usable[0];
    // Only an optimisation: without it, the browser still opens the page.
    warmUpAsync(chosen).catch(() => undefined);
    return chosen;
  },
  close: () => {
    if (system.os === 'ios') dismissAuthSession();
    void browserPage.close();
  },
  showAgain: browserPage.showAgain,
  mayRedirectLater: system.os === 'android',
};
