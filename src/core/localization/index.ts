export { i18n } from '@/i18n';
export { LanguageTools } from './LanguageTools';
export { LocalizationContext, useLocalization } from './LocalizationContext';
export { LocalizationProvider } from './LocalizationProvider';
export { LocalizeTools } from './LocalizeTools';
export { useTranslationApi } from './useTranslationApi';
export { useUserLanguage } from './useUserLanguage';
