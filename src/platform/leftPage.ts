import { requireNativeModule } from 'expo';

import { system } from '@/platform/system';

/** Of modules/phone-system: on an iPhone the page lies over the app until it is closed. */
type LeftPage = {
  close: () => Promise<void>;
  /** Tells whether there is one. */
  showAgain: () => Promise<boolean>;
};

const getModule = () => requireNativeModule<LeftPage>('BrowserPage');

/** Phones only: a page in the browser over the app that the user has left without closing it. */
export const leftPage: LeftPage = {
  close: async () => {
    if (system.os !== 'android') return;
    await getModule()
      .close()
      .catch((error: unknown) => console.warn('A page stays open: ', error));
  },
  showAgain: async () => system.os === 'android' && getModule().showAgain(),
};
