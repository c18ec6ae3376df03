import { RegexpPatterns } from '@/shared/format';
import type { Rule } from '@/shared/form';

/** A code that is printed on a card, of so many digits. */
export const isCardCode =
  (value: number): Rule =>
  (text, i18n) => {
    if (!RegexpPatterns.cardNumberValidation.test(text))
      return i18n.t('common.form.validationNumber');
    return text.length === value ? undefined : i18n.t('common.form.validationLength', { value });
  };
