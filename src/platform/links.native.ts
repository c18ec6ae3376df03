import {
  getCustomTabsSupportingBrowsersAsync,
  openBrowserAsync,
  WebBrowserPresentationStyle,
} from 'expo-web-browser';
import { Linking } from 'react-native';

import { browserPage } from '@/platform/browserPage';
import { foreground } from '@/platform/foreground';
import type { Links } from '@/platform/links.types';
import { system } from '@/platform/system';

function waitForReturnToApp(): Promise<void> {
  return new Promise((resolve) => {
    const unsubscribe = foreground.subscribe((state) => {
      if (state !== 'active') return;
      unsubscribe();
      resolve();
    });
  });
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
    // Otherwise a page that was left open would show instead of this one.
    await browserPage.close();
    const { type } = await openBrowserAsync(url, {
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
    // Android resolves once the browser is open, and doesn't report when it is closed.
    if (type === 'opened') await waitForReturnToApp();
  },
};
