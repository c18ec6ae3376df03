import type { DeviceLocale, DeviceSettings } from '@/platform/locale.types';
import { mainCountry } from '@/platform/mainCountry';

export function getDeviceLocales(): DeviceLocale[] {
  return navigator.languages.map((tag) => {
    const { language, region } = new Intl.Locale(tag);
    return { languageCode: language, countryCode: region ?? mainCountry(language) };
  });
}

export const getDeviceTimeZone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;

// Read when asked for: a browser takes long to find out its time zone.
const deviceSettings: DeviceSettings = {
  get locales() {
    return getDeviceLocales();
  },
  get timeZone() {
    return getDeviceTimeZone();
  },
};

/** A browser's settings stay as they are while the app is open. */
export const useDeviceSettings = (): DeviceSettings => deviceSettings;
