import type { ColorName } from '../../../theme';

export interface CheckboxState {
  checked: boolean;
  indeterminate: boolean;
  error: boolean;
  disabled: boolean;
}

type CheckboxColors = { border: ColorName; fill: ColorName };

export function getCheckboxColors(state: CheckboxState, color: ColorName): CheckboxColors {
  if (state.error) return { border: 'errorOutlineBalanced', fill: 'neutralBackgroundBase' };
  if (state.disabled) return { border: 'neutralBackgroundSoft', fill: 'neutralBackgroundWeak' };
  if (isOn(state)) return { border: 'interactiveOutlineLow', fill: color };
  return { border: 'neutralOutlineBalanced', fill: 'neutralBackgroundBase' };
}

export const isOn = ({ checked, indeterminate }: CheckboxState) => checked || indeterminate;
