import { getDeviceLocales, getDeviceTimeZone } from '@/platform/locale';

export class LocalizeTools {
  /** "fr_FR" as the gateway stores it, with `dash` "fr-FR" as headers name it. */
  static getMainLocale(dash = false): string {
    const separator = dash ? '-' : '_';
    const [main] = getDeviceLocales();
    if (!main) return ['fr', 'FR'].join(separator);
    return [main.languageCode.toLowerCase(), main.countryCode.toUpperCase()].join(separator);
  }

  static getTimeZone(): string {
    return getDeviceTimeZone();
  }
}
