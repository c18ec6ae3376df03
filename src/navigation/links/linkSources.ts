import { settings } from '@/platform/settings';

import type { LinkSources } from './readLink';

/** Every build accepts the schemes of all three published apps and links to the product's sites. */
export const linkSources: LinkSources = {
  schemes: ['tivraappqa://', 'tivraappdemo://', 'vizozedu://'],
  origins: (settings.webLinkOrigins ?? settings.sandboxUrl)
    .split(',')
    .map((origin) => origin.trim()),
};
