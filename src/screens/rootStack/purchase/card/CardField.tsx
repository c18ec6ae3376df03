import type { Control } from 'react-hook-form';

import { required, useField, type Rule } from '@/shared/form';
import { DateInput, NumberInput, type NumberInputProps } from '@tivra-uikit';

import type { CardForm } from './cardRules';

type CardFieldProps = Pick<
  NumberInputProps,
  | 'autoComplete'
  | 'isError'
  | 'label'
  | 'mask'
  | 'maxFontSizeMultiplier'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'returnKeyType'
  | 'testID'
> & {
  control: Control<CardForm>;
  name: 'cardNumber' | 'cvv' | 'expirationDate';
  rule: Rule;
  /** Counted without what stands between the digits: a pasted number may bring blanks of its own. */
  maxDigits?: number;
  /** Has all that belongs into it. */
  onComplete?: () => void;
};

/** One of the numbers that stand on a card. */
export function CardField({
  control,
  name,
  rule,
  maxDigits,
  isError,
  onComplete,
  ...input
}: CardFieldProps) {
  const field = useField({ control, name, rules: [required, rule] });
  const isDate = name === 'expirationDate';

  function change(typed: string) {
    const text = isDate ? typed : typed.replace(/\D/g, '').slice(0, maxDigits);
    field.onType(text);
    if (text !== field.value && !field.validate(text)) onComplete?.();
  }

  const common = {
    ...input,
    // Keyboards learn from what they correct.
    autoCorrect: false,
    spellCheck: false,
    ref: field.ref,
    value: field.value,
    isError: isError || field.message !== undefined,
    helperText: field.message,
    onBlur: field.onBlur,
    onChangeText: change,
  };
  return isDate ? <DateInput {...common} smallDate /> : <NumberInput {...common} />;
}
