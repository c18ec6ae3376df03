/** The state of a text or select field, which is also the key of its theme variant. */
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
  // The theme's greys for hints and disabled labels have too little contrast.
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
 * The ring always takes up space, so that the field doesn't move when it appears. It extends beyond
 * the field's width, so that the box stays aligned with its label.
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
