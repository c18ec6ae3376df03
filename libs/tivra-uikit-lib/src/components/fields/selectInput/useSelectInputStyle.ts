import { chooseVariant, fieldRing, fieldTextColours, type FieldVariant } from '../fieldState';

const ringColours = { hover: 'grey200', active: 'purple200' } as const;

export function useSelectInputStyle(
  variant: FieldVariant | undefined,
  disabled: boolean | undefined,
  isError: unknown,
  isFocused: boolean,
) {
  const currentVariant = chooseVariant(variant, disabled, isError, isFocused);
  const isDisabled = currentVariant === 'disabled' || currentVariant === 'filledDisabled';
  const ending = isDisabled ? 'Disabled' : 'Default';
  return {
    currentVariant,
    ...fieldTextColours(currentVariant),
    containerProps: fieldRing(currentVariant, ringColours),
    buttonProps: {
      backgroundColor: `buttonInteractiveSecondaryBackground${ending}`,
      color: `buttonInteractiveSecondaryForeground${ending}`,
    },
  } as const;
}
