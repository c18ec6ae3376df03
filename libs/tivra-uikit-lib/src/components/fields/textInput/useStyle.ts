import { chooseVariant, fieldRing, fieldTextColours, type FieldVariant } from '../fieldState';

const ringColours = { hover: 'boxShadowInputHover', active: 'boxShadowInputActive' } as const;

export function useStyle(
  variant: FieldVariant | undefined,
  disabled: boolean | undefined,
  isError: unknown,
  isFocused: boolean,
) {
  const currentVariant = chooseVariant(variant, disabled, isError, isFocused);
  return {
    currentVariant,
    ...fieldTextColours(currentVariant),
    containerProps: fieldRing(currentVariant, ringColours),
  };
}
