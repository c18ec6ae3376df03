import { settings } from '@/platform/settings';

import type { LinkSources } from './readLink';

/** Every build follows the links of all three published apps, and those of the product's sites. */
export const linkSources: LinkSources = {
  schemes: ['tivraappqa://', 'tivraappdemo://', 'vizozedu://'],
  origins: (settings.webLinkOrigins ?? settings.sandboxUrl)
    .split(',')
    .map((origin) => origin.trim()),
};
