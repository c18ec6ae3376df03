import { showDialog } from '@/platform/browserDialog';
import { showPage } from '@/platform/browserPage';
import { readPermission, writePermission } from '@/platform/browserPermissions';
import type { Links } from '@/platform/links.types';

const isWebPage = (url: string) => /^https?:/i.test(url);

/** Addresses of other apps go no further than a note of what the phone would have opened. */
export const links: Links = {
  open: async (url) => {
    if (isWebPage(url)) window.open(url, '_blank', 'noopener');
    else showDialog('Handed to the phone', url, [{ text: 'OK' }]);
  },
  canOpen: async () => true,
  openAppSettings: async () => {
    const permissions = (['camera', 'push'] as const).map((name) => {
      const other = readPermission(name) === 'denied' ? 'authorized' : 'denied';
      const text = `${other === 'denied' ? 'Refuse' : 'Allow'} ${name}`;
      return { text, onPress: () => writePermission(name, other) };
    });
    showDialog('Settings', 'Tivra', [...permissions, { text: 'Done' }]);
  },
  hasInAppBrowser: async () => true,
  browse: async (url, colors) => showPage(url, colors),
};
