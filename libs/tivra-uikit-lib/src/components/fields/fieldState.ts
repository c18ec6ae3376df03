/** The state of a text or select field, which is also the key of its theme variant. */
export type FieldVariant =
  'default' | 'hover' | 'active' | 'filled' | 'disabled' | 'filledDisabled' | 'error';

const colorSuffixes = {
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

export function fieldTextColors(variant: FieldVariant = 'default') {
  const suffix = colorSuffixes[variant];
  const isDisabled = variant === 'disabled' || variant === 'filledDisabled';
  // The theme's greys for hints and disabled labels have too little contrast.
  const hintColor = 'grey600';
  const labelColor = isDisabled ? hintColor : (`inputForegroundLabel${suffix}` as const);
  return {
    labelProps: { color: labelColor },
    optionalLabelProps: { color: hintColor },
    helpTextProps: { color: variant === 'error' ? 'inputForegroundHelper-textError' : hintColor },
  } as const;
}

const ringWidth = 2;

/**
 * The ring always takes up space, so that the field doesn't move when it appears. It extends beyond
 * the field's width, so that the box stays aligned with its label.
 */
export function fieldRing<Color extends string>(
  variant: FieldVariant | undefined,
  colors: { hover: Color; active: Color },
) {
  const margins = { marginHorizontal: -ringWidth };
  if (variant !== 'hover' && variant !== 'active') {
    return { borderWidth: ringWidth, style: { ...margins, borderColor: 'transparent' } };
  }
  return {
    borderColor: colors[variant],
    borderWidth: ringWidth,
    style: { ...margins, borderRadius: 14 },
  };
}
