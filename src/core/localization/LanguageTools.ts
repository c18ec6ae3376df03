import { Language } from '@/graphql/schema';

export type TranslatedEntry = { language?: string | null; text?: string | null };

const languageNames: Record<string, string> = {
  fr_FR: 'Français',
  en_UK: 'English',
  en_US: 'English',
  en_GB: 'English',
  nl_BE: 'Dutch',
};

export class LanguageTools {
  static getUserLanguage(languageCode?: string): Language {
    if (languageCode === 'fr') return Language.French;
    if (languageCode === 'nl') return Language.Dutch;
    return Language.English;
  }

  /** The entry in the given language, else in French, else the first. */
  static getTranslation<Entry extends TranslatedEntry>(
    entries: readonly Entry[],
    language: Language,
  ): Entry | null {
    return (
      entries.find((entry) => entry.language === language) ??
      entries.find((entry) => entry.language === Language.French) ??
      entries[0] ??
      null
    );
  }

  static getLanguage(locale: string): string {
    return languageNames[locale] ?? '';
  }
}
