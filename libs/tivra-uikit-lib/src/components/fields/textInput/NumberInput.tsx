import { onlyInteger, onlyNumber } from '../../../utils/masks';
import { TextInput, type TextInputProps } from './TextInput';

export interface NumberInputProps extends TextInputProps {
  integer?: boolean;
}

export function NumberInput({ mask, integer = false, ...rest }: NumberInputProps) {
  return (
    <TextInput
      mask={mask ?? (integer ? onlyInteger : onlyNumber)}
      keyboardType="numeric"
      {...rest}
    />
  );
}
