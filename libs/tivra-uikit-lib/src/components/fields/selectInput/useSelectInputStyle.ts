import { chooseVariant, fieldRing, fieldTextColors, type FieldVariant } from '../fieldState';

const ringColors = { hover: 'grey200', active: 'purple200' } as const;

export function useSelectInputStyle(
  variant: FieldVariant | undefined,
  disabled: boolean | undefined,
  isError: unknown,
  isFocused: boolean,
) {
  const currentVariant = chooseVariant(variant, disabled, isError, isFocused);
  const isDisabled = currentVariant === 'disabled' || currentVariant === 'filledDisabled';
  const suffix = isDisabled ? 'Disabled' : 'Default';
  return {
    currentVariant,
    ...fieldTextColors(currentVariant),
    containerProps: fieldRing(currentVariant, ringColors),
    buttonProps: {
      backgroundColor: `buttonInteractiveSecondaryBackground${suffix}`,
      color: `buttonInteractiveSecondaryForeground${suffix}`,
    },
  } as const;
}
