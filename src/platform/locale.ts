import { getCalendars, getLocales } from 'expo-localization';

export type DeviceLocale = { languageCode: string; countryCode: string };

/** The languages of the phone's settings, the preferred one first; a country is always named. */
export function getDeviceLocales(): DeviceLocale[] {
  return getLocales().flatMap(({ languageCode, languageRegionCode, regionCode }) => {
    if (!languageCode) return [];
    const countryCode = languageRegionCode ?? regionCode ?? mainCountry(languageCode);
    return [{ languageCode, countryCode }];
  });
}

const mainCountry = (languageCode: string): string =>
  languageCode === 'en' ? 'GB' : languageCode.toUpperCase();

export const getDeviceTimeZone = (): string => getCalendars()[0]?.timeZone ?? 'Europe/Paris';
