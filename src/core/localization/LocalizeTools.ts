import { getDeviceLocales, getDeviceTimeZone } from '@/platform/locale';
import type { DeviceLocale } from '@/platform/locale.types';

const FALLBACK: DeviceLocale = { languageCode: 'fr', countryCode: 'FR' };

/** "fr_FR" as the gateway stores it, with `dash` "fr-FR" as headers name it. */
export function formatLocale(locale: DeviceLocale = FALLBACK, dash = false): string {
  const { languageCode, countryCode } = locale;
  return [languageCode.toLowerCase(), countryCode.toUpperCase()].join(dash ? '-' : '_');
}

export class LocalizeTools {
  static getMainLocale(dash = false): string {
    return formatLocale(getDeviceLocales()[0], dash);
  }

  static getTimeZone(): string {
    return getDeviceTimeZone();
  }
}
