import type { DeviceLocale, DeviceSettings } from '@/platform/locale.types';
import { mainCountry } from '@/platform/mainCountry';

export function getDeviceLocales(): DeviceLocale[] {
  return navigator.languages.map((tag) => {
    const { language, region } = new Intl.Locale(tag);
    return { languageCode: language, countryCode: region ?? mainCountry(language) };
  });
}

export const getDeviceTimeZone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;

// Getters, since browsers take long to determine their time zone.
const deviceSettings: DeviceSettings = {
  get locales() {
    return getDeviceLocales();
  },
  get timeZone() {
    return getDeviceTimeZone();
  },
};

/** In browsers, these settings don't change while the app is open. */
export const useDeviceSettings = (): DeviceSettings => deviceSettings;
