import { chooseVariant, fieldRing, fieldTextColors, type FieldVariant } from '../fieldState';

const ringColors = { hover: 'boxShadowInputHover', active: 'boxShadowInputActive' } as const;

export function useStyle(
  variant: FieldVariant | undefined,
  disabled: boolean | undefined,
  isError: unknown,
  isFocused: boolean,
) {
  const currentVariant = chooseVariant(variant, disabled, isError, isFocused);
  return {
    currentVariant,
    ...fieldTextColors(currentVariant),
    containerProps: fieldRing(currentVariant, ringColors),
  };
}
