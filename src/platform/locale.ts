import {
  getCalendars,
  getLocales,
  useCalendars,
  useLocales,
  type Calendar,
  type Locale,
} from 'expo-localization';

export type DeviceLocale = { languageCode: string; countryCode: string };

const mainCountry = (languageCode: string): string =>
  languageCode === 'en' ? 'GB' : languageCode.toUpperCase();

const toDeviceLocales = (locales: Locale[]): DeviceLocale[] =>
  locales.flatMap(({ languageCode, languageRegionCode, regionCode }) => {
    if (!languageCode) return [];
    const countryCode = languageRegionCode ?? regionCode ?? mainCountry(languageCode);
    return [{ languageCode, countryCode }];
  });

const toTimeZone = ([calendar]: Calendar[]): string => calendar?.timeZone ?? 'Europe/Paris';

/** The languages of the phone's settings, the preferred one first; a country is always named. */
export const getDeviceLocales = (): DeviceLocale[] => toDeviceLocales(getLocales());

export const getDeviceTimeZone = (): string => toTimeZone(getCalendars());

/** Draws again when the user changes these settings of the phone. */
export function useDeviceSettings(): { locales: DeviceLocale[]; timeZone: string } {
  return { locales: toDeviceLocales(useLocales()), timeZone: toTimeZone(useCalendars()) };
}
