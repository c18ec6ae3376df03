import type { FieldPath, FieldValues } from 'react-hook-form';

import { Text } from '@qirv-uikit';

import { getCurrencySymbol } from '../format';
import { sanitiseAmount } from './amount';
import { FormTextField } from './FormTextField';
import type { FieldBinding } from './useField';

export interface FormAmountFieldProps<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
> extends FieldBinding<Values, Name> {
  label: string;
  currency?: string;
}

/** An amount of money. Its form value is the typed text: convert it with `toAmountValue`. */
export function FormAmountField<Values extends FieldValues, Name extends FieldPath<Values>>({
  currency = 'EUR',
  ...field
}: FormAmountFieldProps<Values, Name>) {
  return (
    <FormTextField
      {...field}
      type="decimal-pad"
      format={sanitiseAmount}
      suffix={<Text variant="bodyM2">{getCurrencySymbol(currency)}</Text>}
    />
  );
}
