import type { Rule } from '@/shared/form';
import { RegexpPatterns } from '@/shared/format';

const MAX_NAME_LENGTH = 50;

export const isShortName: Rule = (name, i18n) =>
  name.length > MAX_NAME_LENGTH ? i18n.t('rightOwnersFormScreen.formError.maxLength') : undefined;

/** Names on file are always valid: otherwise the user couldn't correct just the other one. */
export const isName =
  (...namesOnFile: (string | null | undefined)[]): Rule =>
  (name, i18n) =>
    namesOnFile.includes(name) || RegexpPatterns.nameValidation.test(name)
      ? undefined
      : i18n.t('rightOwnersFormScreen.formError.formatString');
