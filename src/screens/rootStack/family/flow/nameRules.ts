import type { Rule } from '@/shared/form';
import { RegexpPatterns } from '@/shared/format';

const MAX_NAME_LENGTH = 50;

export const isShortName: Rule = (name, i18n) =>
  name.length > MAX_NAME_LENGTH ? i18n.t('rightOwnersFormScreen.formError.maxLength') : undefined;

/** A name that the employer has will do as it is, or nobody could correct the other one. */
export const isName =
  (...known: (string | null | undefined)[]): Rule =>
  (name, i18n) =>
    known.includes(name) || RegexpPatterns.nameValidation.test(name)
      ? undefined
      : i18n.t('rightOwnersFormScreen.formError.formatString');
