export type Language = 'FRENCH' | 'ENGLISH' | 'DUTCH';

/** A text in French, English and Dutch, in this order. */
export type Texts = readonly [fr: string, en: string, nl: string];

export type TranslatedText = { id: string; text: string; language: Language };

const languages = ['FRENCH', 'ENGLISH', 'DUTCH'] as const;

/** The id names what the text belongs to, so that no two texts share one. */
export const translate = (id: string, texts: Texts): TranslatedText[] =>
  languages.map((language, index) => ({
    id: `${id}-${language.toLowerCase()}`,
    text: texts[index] ?? texts[0],
    language,
  }));

export const inLanguage = (texts: Texts, language: Language): string =>
  texts[languages.indexOf(language)] ?? texts[0];

export const languageOf = (acceptLanguage: string | null | undefined): Language => {
  const code = (acceptLanguage ?? 'fr').slice(0, 2).toLowerCase();
  if (code === 'fr') return 'FRENCH';
  return code === 'nl' ? 'DUTCH' : 'ENGLISH';
};
