import { enTranslation } from './en';
import { frTranslation } from './fr';
import { nlTranslation } from './nl';
import { parseRichText, type RichText } from './richText';
import type {
  GroupValuesArgument,
  LanguageCode,
  TextKey,
  TextTable,
  TextValues,
  TranslationGroup,
  TranslationKey,
  ValuesArgument,
} from './textTypes';

const DEFAULT_LANGUAGE: LanguageCode = 'en';

/** Getters, so that start-up evaluates only the table of the current language. */
export const resources: Readonly<Record<LanguageCode, { readonly translation: TextTable }>> = {
  get fr() {
    return { translation: frTranslation };
  },
  get en() {
    return { translation: enTranslation };
  },
  get nl() {
    return { translation: nlTranslation };
  },
};

export interface I18n {
  /** The requested language, even if there is no table for it. */
  readonly language: string;
  /** The language whose table is used. */
  readonly resolvedLanguage: LanguageCode;
  /** Translates the key, or the first of several that exists, and fills in its placeholders. */
  readonly t: <Key extends TranslationKey>(
    key: Key | readonly Key[],
    ...values: ValuesArgument<Key>
  ) => string;
  /**
   * Looks up a value from the data in a group. Null if there is no text, so users never see a key:
   * `i18n.find('common.countriesISO2', iso) ?? iso`.
   */
  readonly find: <Group extends TranslationGroup>(
    group: Group,
    name: string,
    ...values: GroupValuesArgument<Group>
  ) => string | null;
  /**
   * Parses a text with tags into runs to render. Values are filled in afterwards, so a "<" in them
   * stays plain text.
   */
  readonly rich: <Key extends TextKey>(key: Key, ...values: ValuesArgument<Key>) => RichText;
  readonly changeLanguage: (languageCode: string) => Promise<void>;
  /** Calls the listener after each language change. Returns an unsubscribe function. */
  readonly subscribe: (listener: () => void) => () => void;
}

function isPlural(count: number, languageCode: string): boolean {
  return languageCode === 'fr' ? count > 1 : count !== 1;
}

/** Candidate keys, most specific first, e.g. `debitAmount_ACCEPTED` or `days_plural`. */
function getCandidateKeys(key: string, languageCode: LanguageCode, { count, context }: TextValues) {
  const keys = context === undefined ? [key] : [`${key}_${context}`, key];
  if (typeof count !== 'number' || !isPlural(count, languageCode)) return keys;
  return keys.flatMap((candidate) => [`${candidate}_plural`, candidate]);
}

type TextTree = { readonly [name: string]: string | TextTree };

function readText(table: TextTree, key: string): string | undefined {
  let node: string | TextTree | undefined = table;
  for (const name of key.split('.')) {
    if (typeof node !== 'object' || !Object.hasOwn(node, name)) return undefined;
    node = node[name];
  }
  return typeof node === 'string' ? node : undefined;
}

/** Inserts the values verbatim. Placeholders without a value are left in place. */
function interpolate(text: string, values: Partial<TextValues>): string {
  if (!text.includes('{{')) return text;
  return text.replace(/{{(\w+)}}/g, (placeholder, name) =>
    Object.hasOwn(values, name) ? String(values[name] ?? '') : placeholder,
  );
}

const isLanguageCode = (code: string): code is LanguageCode => Object.hasOwn(resources, code);

export function createI18n(languageCode: string): I18n {
  let language = languageCode || DEFAULT_LANGUAGE;
  const listeners = new Set<() => void>();

  const resolve = (): LanguageCode => (isLanguageCode(language) ? language : DEFAULT_LANGUAGE);

  function findText(key: string, values: TextValues): string | undefined {
    for (const code of [resolve(), DEFAULT_LANGUAGE]) {
      for (const candidate of getCandidateKeys(key, code, values)) {
        const text = readText(resources[code].translation, candidate);
        if (text !== undefined) return text;
      }
    }
    return undefined;
  }

  return {
    get language() {
      return language;
    },
    get resolvedLanguage() {
      return resolve();
    },
    t: (keys: string | readonly string[], values: TextValues = {}) => {
      let last = '';
      for (const key of [keys].flat()) {
        const text = findText(key, values);
        if (text !== undefined) return interpolate(text, values);
        last = key;
      }
      return last;
    },
    find: (group, name, ...[values = {}]) => {
      const text = findText(`${group}.${name}`, values);
      return text === undefined ? null : interpolate(text, values);
    },
    rich: (key: string, values: TextValues = {}) =>
      parseRichText(findText(key, values) ?? key).map(({ text, tags }) => ({
        text: interpolate(text, values),
        tags,
      })),
    changeLanguage: async (code) => {
      language = code;
      for (const listener of listeners) listener();
    },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
