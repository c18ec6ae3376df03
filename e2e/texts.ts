import { join } from 'node:path';

import { preventLineBreaks } from '../libs/tivra-uikit-lib/src/components/primitives/preventLineBreaks.ts';
import '../scripts/appImports.ts';

type Texts = { t: (key: string) => string };

const { createI18n }: { createI18n: (language: string) => Texts } = await import(
  join(import.meta.dirname, '../src/i18n/createI18n')
);

/** The app's translations for a language, as they are rendered. */
export function readTexts(language: string): (key: string) => string {
  const texts = createI18n(language);
  return (key) => String(preventLineBreaks(texts.t(key)));
}
