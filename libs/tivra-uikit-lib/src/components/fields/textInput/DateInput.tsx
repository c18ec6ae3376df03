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
    />
  );
}
