import type { TextStyle, ViewStyle } from 'react-native';

import { colors as olderColors, type KitTheme } from '../../theme';

export type ButtonLook = 'primary' | 'secondary' | 'tertiary' | 'small';

export interface ButtonState {
  isPressed: boolean;
  isLoading: boolean;
  disable: boolean;
}

type ButtonTheme = Pick<KitTheme, 'borders' | 'colors' | 'spacing'>;

function primaryFill({ disable, isLoading, isPressed }: ButtonState, { colors }: ButtonTheme) {
  if (disable) return colors.grey300;
  if (isLoading) return colors.orange300;
  return isPressed ? olderColors.red900 : colors.brand;
}

function outline({ disable, isPressed }: ButtonState, { colors }: ButtonTheme) {
  if (disable) return colors.grey300;
  return isPressed ? olderColors.red900 : colors.grey800;
}

export function containerLook(look: ButtonLook, state: ButtonState, theme: ButtonTheme): ViewStyle {
  const { borders, spacing } = theme;
  const isSmall = look === 'small';
  if (look === 'tertiary') return { minHeight: 52 };
  if (look === 'secondary' || isSmall) {
    return {
      minHeight: isSmall ? 44 : 52,
      paddingHorizontal: isSmall ? spacing.spacing200 : spacing.spacing150,
      borderWidth: borders.borderRegular,
      borderColor: outline(state, theme),
    };
  }
  const fill = primaryFill(state, theme);
  return {
    minHeight: 52,
    paddingHorizontal: spacing.spacing150,
    borderColor: fill,
    backgroundColor: fill,
  };
}

export function labelLook(look: ButtonLook, state: ButtonState, theme: ButtonTheme): TextStyle {
  const { colors } = theme;
  if (look === 'secondary' || look === 'small') return { color: outline(state, theme) };
  if (look === 'tertiary') {
    return {
      color: state.disable ? colors.grey300 : colors.grey800,
      textDecorationLine: state.isPressed ? 'underline' : 'none',
    };
  }
  return { color: colors.white, flex: 1 };
}
