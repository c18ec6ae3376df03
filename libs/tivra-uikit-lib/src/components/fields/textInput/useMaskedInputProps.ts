import { deleteWithMask, formatWithMask, type Mask, type MaskFunction } from '../../../utils/masks';
import { deletesForward, keepCaret } from './caret';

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
      keepCaret();
      const edited =
        text.length < shown.length
          ? deleteWithMask({ shown, text, mask, isForward: deletesForward() })
          : text;
      const isTypingForward = text.length > shown.length;
      const complete = maskAutoComplete && isTypingForward;
      onChangeText?.(formatWithMask({ text: edited, mask, maskAutoComplete: complete }));
    },
  };
}
