/** The state of a text or select field; each names its look in the theme's tables. */
export type FieldVariant =
  'default' | 'hover' | 'active' | 'filled' | 'disabled' | 'filledDisabled' | 'error';

const colourEndings = {
  default: 'Default',
  hover: 'Hover',
  active: 'Active',
  filled: 'Filled',
  disabled: 'Disabled',
  filledDisabled: 'Filled-disabled',
  error: 'Error',
} as const;

export function chooseVariant(
  variant: FieldVariant | undefined,
  disabled: boolean | undefined,
  isError: unknown,
  isFocused: boolean,
): FieldVariant | undefined {
  if (disabled) return 'disabled';
  if (isFocused) return 'active';
  return isError ? 'error' : variant;
}

export function fieldTextColours(variant: FieldVariant = 'default') {
  const ending = colourEndings[variant];
  const isOff = variant === 'disabled' || variant === 'filledDisabled';
  // The tables' greys for hints, and for what stands around a disabled field, are hard to read.
  const hint = 'grey600';
  const label = isOff ? hint : (`inputForegroundLabel${ending}` as const);
  return {
    labelProps: { color: label },
    optionalLabelProps: { color: hint },
    helpTextProps: { color: variant === 'error' ? 'inputForegroundHelper-textError' : hint },
  } as const;
}

const ringWidth = 2;

/**
 * The ring is always there, so that a field does not move when its ring shows; it lies outside the
 * field's width, so that the box stands under its label.
 */
export function fieldRing<Colour extends string>(
  variant: FieldVariant | undefined,
  colours: { hover: Colour; active: Colour },
) {
  const outside = { marginHorizontal: -ringWidth };
  if (variant !== 'hover' && variant !== 'active') {
    return { borderWidth: ringWidth, style: { ...outside, borderColor: 'transparent' } };
  }
  return {
    borderColor: colours[variant],
    borderWidth: ringWidth,
    style: { ...outside, borderRadius: 14 },
  };
}
