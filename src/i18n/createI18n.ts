import { createInstance, type I18nFormatModule } from 'i18next';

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

const DEFAULT_LANGUAGE = 'en' satisfies LanguageCode;

/** A language's table is built when its first text is read: start-up needs one of them. */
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
  /** The language that was asked for, also when no table exists for it. */
  readonly language: string;
  /** The language whose table answers. */
  readonly resolvedLanguage: LanguageCode;
  /** The text of a key, or of the first key that exists, with its placeholders filled in. */
  readonly t: <Key extends TranslationKey>(
    key: Key | readonly Key[],
    ...values: ValuesArgument<Key>
  ) => string;
  /**
   * The text that a group has for a value from data, or null where it has none, so that no
   * user ever sees a key: `i18n.find('common.countriesISO2', iso) ?? iso`.
   */
  readonly find: <Group extends TranslationGroup>(
    group: Group,
    name: string,
    ...values: GroupValuesArgument<Group>
  ) => string | null;
  /**
   * A text with tags, as runs to draw. Tags are read before the values are filled in,
   * so a name that holds "<" stays plain text.
   */
  readonly rich: <Key extends TextKey>(key: Key, ...values: ValuesArgument<Key>) => RichText;
  readonly changeLanguage: (languageCode: string) => Promise<void>;
  /** Calls the listener after each change of language; returns how to stop that. */
  readonly subscribe: (listener: () => void) => () => void;
}

function isPlural(count: number, languageCode: string): boolean {
  return languageCode === 'fr' ? count > 1 : count !== 1;
}

/** The forms that our tables know: `days_plural`, `debitAmount_ACCEPTED`. */
const textForms: I18nFormatModule = {
  type: 'i18nFormat',
  handleAsObject: true,
  // The last key pushed is looked up first.
  addLookupKeys(keys, key, languageCode, _namespace, { count, context }: TextValues) {
    const plural = typeof count === 'number' && isPlural(count, languageCode);
    if (plural) keys.push(`${key}_plural`);
    if (context === undefined) return;
    keys.push(`${key}_${context}`);
    if (plural) keys.push(`${key}_${context}_plural`);
  },
};

function isLanguageCode(code: string | undefined): code is LanguageCode {
  return code !== undefined && Object.hasOwn(resources, code);
}

export function createI18n(languageCode: string): I18n {
  const instance = createInstance();
  void instance.use(textForms).init({
    resources,
    lng: languageCode || DEFAULT_LANGUAGE,
    fallbackLng: DEFAULT_LANGUAGE,
    nsSeparator: false,
    initAsync: false,
    interpolation: { escapeValue: false },
  });

  const translate = (key: string | readonly string[], values?: TextValues): string =>
    instance.t(typeof key === 'string' ? key : [...key], { ...values });

  const translateRich = (key: string, values?: TextValues): RichText => {
    const markup = instance.t(key, { ...values, skipInterpolation: true });
    const { interpolator } = instance.services;
    return parseRichText(markup).map(({ text, tags }) => ({
      text: interpolator.interpolate(text, { ...values }, instance.language, {}),
      tags,
    }));
  };

  return {
    get language() {
      return instance.language;
    },
    get resolvedLanguage() {
      const code = instance.resolvedLanguage;
      return isLanguageCode(code) ? code : DEFAULT_LANGUAGE;
    },
    t: translate,
    find: (group, name, ...[values]) => {
      const key = `${group}.${name}`;
      return instance.exists(key, { returnObjects: false }) ? translate(key, values) : null;
    },
    rich: translateRich,
    changeLanguage: async (code) => {
      await instance.changeLanguage(code);
    },
    subscribe: (listener) => {
      instance.on('languageChanged', listener);
      return () => instance.off('languageChanged', listener);
    },
  };
}
