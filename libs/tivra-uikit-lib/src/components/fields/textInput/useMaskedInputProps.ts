import { formatWithMask, type Mask, type MaskFunction } from '../../../utils/masks';
import { keepCaret } from './keepCaret';

type MaskedInput = {
  value?: string;
  onChangeText?: (text: string) => void;
  maskAutoComplete?: boolean;
};

export function useMaskedInputProps(
  { value, onChangeText, maskAutoComplete }: MaskedInput,
  mask: Mask | MaskFunction | undefined,
) {
  if (!mask) return { value, onChangeText };
  const shown = formatWithMask({ text: value ?? '', mask });
  return {
    value: shown,
    onChangeText: (text: string) => {
      const isTypingForward = text.length > shown.length;
      const complete = maskAutoComplete && isTypingForward;
      keepCaret();
      onChangeText?.(formatWithMask({ text, mask, maskAutoComplete: complete }));
    },
  };
}
