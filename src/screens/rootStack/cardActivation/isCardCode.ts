import { RegexpPatterns } from '@/shared/format';
import type { Rule } from '@/shared/form';

/** Validates a code printed on a card, with `value` digits. */
export const isCardCode =
  (value: number): Rule =>
  (text, i18n) => {
    if (!RegexpPatterns.cardNumberValidation.test(text))
      return i18n.t('common.form.validationNumber');
    return text.length === value ? undefined : i18n.t('common.form.validationLength', { value });
  };
