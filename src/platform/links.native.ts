import {
  getCustomTabsSupportingBrowsersAsync,
  openBrowserAsync,
  WebBrowserPresentationStyle,
} from 'expo-web-browser';
import { Linking } from 'react-native';

import { foreground } from '@/platform/foreground';
import { leftPage } from '@/platform/leftPage';
import type { Links } from '@/platform/links.types';
import { system } from '@/platform/system';

function untilAppIsBack(): Promise<void> {
  return new Promise((resolve) => {
    const stop = foreground.subscribe((state) => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });
}

/** Without a browser's name, Android would hand links of our own sites back to this app. */
async function findBrowser(): Promise<string | undefined> {
  if (system.os === 'ios') return undefined;
  const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync();
  return preferredBrowserPackage ?? browserPackages[0];
}

export const links: Links = {
  open: async (url) => {
    await Linking.openURL(url);
  },
  canOpen: (url) => Linking.canOpenURL(url),
  openLater: () => ({ open: links.open, cancel: () => undefined }),
  openAppSettings: () => Linking.openSettings(),
  hasInAppBrowser: async () => {
    if (system.os === 'ios') return true;
    return (await getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0;
  },
  browse: async (url, { bar, secondaryBar, controls }) => {
    // A page that was left open would show again in place of this one.
    await leftPage.close();
    const { type } = await openBrowserAsync(url, {
      browserPackage: await findBrowser(),
      toolbarColor: bar,
      secondaryToolbarColor: secondaryBar,
      controlsColor: controls,
      dismissButtonStyle: 'done',
      presentationStyle: WebBrowserPresentationStyle.PAGE_SHEET,
      readerMode: false,
      showTitle: true,
      enableBarCollapsing: system.os === 'android',
      enableDefaultShareMenuItem: false,
    });
    // Android answers when the browser has opened, and does not tell when it is closed.
    if (type === 'opened') await untilAppIsBack();
  },
};
