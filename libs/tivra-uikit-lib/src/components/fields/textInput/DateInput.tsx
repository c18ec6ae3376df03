import { DATE_DDMMYYYY, DATE_MMYY } from '../../../utils/masks';
import { TextInput, type TextInputProps } from './TextInput';

export interface DateInputProps extends TextInputProps {
  /** Month and year alone. */
  smallDate?: boolean;
}

export function DateInput({ mask, smallDate = false, ...rest }: DateInputProps) {
  return (
    <TextInput
      mask={mask ?? (smallDate ? DATE_MMYY : DATE_DDMMYYYY)}
      keyboardType="numeric"
      selectTextOnFocus
      {...rest}
      // The mask limits the length. With `maxLength`, a pasted '05 / 2027' would be cut off before
      // the mask sees it, and become May 2020.
      maxLength={undefined}
    />
  );
}
