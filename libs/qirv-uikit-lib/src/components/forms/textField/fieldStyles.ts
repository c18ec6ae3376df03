import type { ColorName } from '../../../theme';

export type TextFieldSize = 'large' | 'small' | 'search' | 'textarea';

const heights: Record<TextFieldSize, number> = { large: 52, small: 44, search: 40, textarea: 200 };

export const fieldHeight = (size: TextFieldSize) => heights[size];

interface FieldState {
  error: boolean;
  disabled: boolean;
  isFocused: boolean;
}

interface FieldColors {
  /** The outer box. Its background fills the corners between the two borders. */
  border: ColorName;
  background: ColorName;
  innerBorder: ColorName;
  innerBackground: ColorName;
}

/** A focused field has a double border, an idle one a single border. */
export function fieldColors({ error, disabled, isFocused }: FieldState): FieldColors {
  const isActive = isFocused && !disabled;
  const innerBackground = disabled ? 'grey100' : 'white';
  const background = isActive ? 'grey800' : 'mainBackground';
  if (error) {
    return { border: 'orange500', background, innerBorder: 'orange500', innerBackground };
  }
  if (isActive) {
    return { border: 'grey800', background, innerBorder: 'grey800', innerBackground };
  }
  return { border: 'grey300', background, innerBorder: 'white', innerBackground };
}
