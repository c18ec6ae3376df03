import { useCallback } from 'react';

import { LanguageTools, type TranslatedEntry } from './LanguageTools';
import { useUserLanguage } from './useUserLanguage';

/** Picks the user's language out of a text that the gateway gives in several. */
export function useTranslationApi() {
  const language = useUserLanguage();

  // Callers list the function among their effects' dependencies.
  return useCallback(
    <Entry extends TranslatedEntry>(entries: readonly Entry[] | null | undefined) =>
      entries ? LanguageTools.getTranslation(entries, language) : null,
    [language],
  );
}
