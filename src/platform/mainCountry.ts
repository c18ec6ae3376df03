/** The default country of a language, for settings without one. */
export const mainCountry = (languageCode: string): string =>
  languageCode === 'en' ? 'GB' : languageCode.toUpperCase();
