/** The country of a language whose settings name none. */
export const mainCountry = (languageCode: string): string =>
  languageCode === 'en' ? 'GB' : languageCode.toUpperCase();
