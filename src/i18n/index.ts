import { createI18n, DEFAULT_LANGUAGE } from './createI18n';

export { createI18n, DEFAULT_LANGUAGE, resources } from './createI18n';
export type { I18n } from './createI18n';
export { parseRichText } from './richText';
export type { RichText, TextRun } from './richText';
export type { LanguageCode, TextValues, TranslationGroup, TranslationKey } from './textTypes';

/** The app's one translation instance; start-up sets the device's language. */
export const i18n = createI18n(DEFAULT_LANGUAGE);
