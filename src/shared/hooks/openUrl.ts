import { links } from '@/platform/links';
import type { BrowserColors } from '@/platform/links.types';
import { system } from '@/platform/system';

const mapsScheme = { android: 'geo', ios: 'maps' };

/** Percent-encodes a URL, without encoding existing escapes again. */
function encodeUrl(url: string): string {
  return encodeURI(url).replace(/%25([\da-f]{2})/gi, '%$1');
}

export type OpenUrlOptions = {
  /** Open the URL outside of the app. */
  external: boolean;
  colors: BrowserColors;
  /** Runs a function while in-app surveys are paused. */
  runWithoutSurvey: (run: () => Promise<void>) => Promise<void>;
};

/** Opens a URL in the maps app, another app or the in-app browser, depending on its scheme. */
export async function openUrl(url: string, options: OpenUrlOptions): Promise<void> {
  if (!url) throw new Error('no url to open');
  if (options.external || !(await links.hasInAppBrowser())) return links.open(url);

  const encodedUrl = encodeUrl(url);
  if (encodedUrl.startsWith(mapsScheme[system.os])) {
    links.open(encodedUrl).catch((error: unknown) => console.log('Geoloc error : ', error));
    return;
  }
  // In-app browsers only open web pages, no `mailto:` or `tel:` links.
  if (!/^https?:/i.test(encodedUrl)) return links.open(encodedUrl);
  await options.runWithoutSurvey(() => links.browse(encodedUrl, options.colors));
}
