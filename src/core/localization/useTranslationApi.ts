import { useCallback } from 'react';

import { LanguageTools, type TranslatedEntry } from './LanguageTools';
import { useUserLanguage } from './useUserLanguage';

/** Picks the user's language from a text that the gateway returns in several. */
export function useTranslationApi() {
  const language = useUserLanguage();

  // Memoised, since callers use it as a dependency of their effects.
  return useCallback(
    <Entry extends TranslatedEntry>(entries: readonly Entry[] | null | undefined) =>
      entries ? LanguageTools.getTranslation(entries, language) : null,
    [language],
  );
}
