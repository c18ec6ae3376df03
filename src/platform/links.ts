import { showDialog } from '@/platform/browser/dialog';
import { showInAppBrowser } from '@/platform/browser/inAppBrowser';
import { readPermission, writePermission } from '@/platform/browser/permissions';
import type { Links } from '@/platform/links.types';

const isWebUrl = (url: string) => /^https?:/i.test(url);
const isAppLink = (url: string) => /^(vizozedu|tivraapp\w+):/i.test(url);

/** URLs for other apps are only shown in a dialog. */
export const links: Links = {
  open: async (url) => {
    if (isWebUrl(url)) window.open(url, '_blank', 'noopener');
    else if (isAppLink(url)) window.dispatchEvent(new CustomEvent('tivra-link', { detail: url }));
    else showDialog('Handed to the phone', url, [{ text: 'OK' }]);
  },
  canOpen: async () => true,
  openLater: () => {
    const tab = window.open('', '_blank');
    // The page must not have access to the app that opened it.
    if (tab) tab.opener = null;
    return {
      open: async (url) => (tab ? tab.location.replace(url) : links.open(url)),
      cancel: () => tab?.close(),
    };
  },
  openAppSettings: async () => {
    const permissions = (['camera', 'push'] as const).map((name) => {
      const newAnswer = readPermission(name) === 'denied' ? 'authorized' : 'denied';
      const text = `${newAnswer === 'denied' ? 'Refuse' : 'Allow'} ${name}`;
      return { text, onPress: () => writePermission(name, newAnswer) };
    });
    showDialog('Settings', 'Tivra', [...permissions, { text: 'Done' }]);
  },
  hasInAppBrowser: async () => true,
  browse: async (url, colors) => showInAppBrowser(url, colors),
};
