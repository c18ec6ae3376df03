import type { TextStyle, ViewStyle } from 'react-native';

import type { ButtonState, OlderButtonVariant } from '@tivra-uikit/components/button/buttonColors';

import type { KitTheme } from '../../theme';

type Spaces = Pick<KitTheme, 'borders' | 'spacing'>;

export function getBoxStyle(variant: OlderButtonVariant, { borders, spacing }: Spaces): ViewStyle {
  const outline = { borderWidth: borders.borderRegular };
  if (variant === 'tertiary') return { minHeight: 52 };
  if (variant === 'small')
    return { minHeight: 44, paddingHorizontal: spacing.spacing200, ...outline };
  const box = { minHeight: 52, paddingHorizontal: spacing.spacing150 };
  return variant === 'secondary' ? { ...box, ...outline } : box;
}

export function getLabelStyle(variant: OlderButtonVariant, state: ButtonState): TextStyle {
  if (variant === 'secondary' || variant === 'small') return {};
  if (variant === 'tertiary') {
    return { textDecorationLine: state === 'Pressed' ? 'underline' : 'none' };
  }
  // Not `flex: 1`: its zero basis lets native layout squeeze the button next to another one.
  return { flexGrow: 1, flexShrink: 1 };
}
