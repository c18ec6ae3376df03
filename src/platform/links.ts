import { showDialog } from '@/platform/browserDialog';
import { showPage } from '@/platform/browserPage';
import { cameraPermission } from '@/platform/cameraPermission';
import type { Links } from '@/platform/links.types';

const isWebPage = (url: string) => /^https?:/i.test(url);

/** Addresses of other apps go no further than a note of what the phone would have opened. */
export const links: Links = {
  open: async (url) => {
    if (isWebPage(url)) window.open(url, '_blank', 'noopener');
    else showDialog('Handed to the phone', url, [{ text: 'OK' }]);
  },
  canOpen: async () => true,
  openAppSettings: async () =>
    showDialog('Settings', 'Camera', [
      { text: 'Allow', onPress: () => cameraPermission.set('authorized') },
      { text: 'Refuse', onPress: () => cameraPermission.set('denied') },
    ]),
  hasInAppBrowser: async () => true,
  browse: async (url, colors) => showPage(url, colors),
};
