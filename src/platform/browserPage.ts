import { requireNativeModule } from 'expo';

import { system } from '@/platform/system';

/** From modules/phone-system. Not needed on iOS, where a page covers the app until it is closed. */
type BrowserPage = {
  close: () => Promise<void>;
  /** Returns whether there is one. */
  showAgain: () => Promise<boolean>;
};

const getModule = () => requireNativeModule<BrowserPage>('BrowserPage');

/** Phones only. A page in the in-app browser that the user has left without closing it. */
export const browserPage: BrowserPage = {
  close: async () => {
    if (system.os !== 'android') return;
    await getModule()
      .close()
      .catch((error: unknown) => console.warn('The browser page could not be closed: ', error));
  },
  showAgain: async () => system.os === 'android' && getModule().showAgain(),
};
