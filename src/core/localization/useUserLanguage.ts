import type { Language } from '@/graphql/schema';

import { LanguageTools } from './LanguageTools';
import { useLocalization } from './LocalizationContext';

/** The user's language, as the gateway names it. */
export function useUserLanguage(): Language {
  const { i18n } = useLocalization();
  return LanguageTools.getUserLanguage(i18n.resolvedLanguage);
}
