import { join } from 'node:path';

import { keepTogether } from '../libs/tivra-uikit-lib/src/components/primitives/keepTogether.ts';
import '../scripts/appImports.ts';

type Texts = { t: (key: string) => string };

const { createI18n }: { createI18n: (language: string) => Texts } = await import(
  join(import.meta.dirname, '../src/i18n/createI18n')
);

/** Gives the app's texts as a phone of this language shows them. */
export function readTexts(language: string): (key: string) => string {
  const texts = createI18n(language);
  return (key) => String(keepTogether(texts.t(key)));
}
