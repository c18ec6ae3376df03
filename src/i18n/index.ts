import { getDeviceLocales } from '@/platform/locale';

import { createI18n } from './createI18n';

export { createI18n, resources } from './createI18n';
export type { I18n } from './createI18n';
export { parseRichText } from './richText';
export type { RichText, TextRun } from './richText';
export type { LanguageCode, TextValues, TranslationGroup, TranslationKey } from './textTypes';

/** The app's i18n instance, initially in the device's language. */
export const i18n = createI18n(getDeviceLocales()[0]?.languageCode ?? '');
