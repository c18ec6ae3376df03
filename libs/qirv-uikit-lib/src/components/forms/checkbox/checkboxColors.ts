import type { KitTheme } from '../../../theme';

export interface CheckboxColors {
  fillColor?: string;
  checkboxBorderColor?: string;
}

interface CheckboxState extends CheckboxColors {
  isOn: boolean;
  isIndeterminate?: boolean;
  disabled: boolean;
}

export function checkboxColors(
  { isOn, isIndeterminate = false, disabled, fillColor, checkboxBorderColor }: CheckboxState,
  colors: KitTheme['colors'],
) {
  if (disabled) {
    return isOn || isIndeterminate
      ? { border: colors.darkBorderCard, fill: colors.grey200 }
      : { border: colors.defaultBorderCard, fill: colors.grey100 };
  }
  if (isIndeterminate) return { border: colors.grey700, fill: colors.grey500 };
  if (!isOn) return { border: colors.defaultBorderCard, fill: colors.white };
  return {
    border: checkboxBorderColor ?? fillColor ?? colors.green700,
    fill: fillColor ?? colors.green500,
  };
}
