export type DeviceLocale = { languageCode: string; countryCode: string };

export interface DeviceSettings {
  /** The preferred language first; a country is always named. */
  readonly locales: DeviceLocale[];
  readonly timeZone: string;
}
