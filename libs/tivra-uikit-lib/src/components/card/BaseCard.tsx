import {
  backgroundColor,
  type BackgroundColorProps,
  border,
  type BorderProps,
  createRestyleComponent,
  createVariant,
  layout,
  type LayoutProps,
  spacing,
  type SpacingProps,
  type VariantProps,
} from '@shopify/restyle';
import { Pressable, type PressableProps } from 'react-native';

import type { Theme } from '../../theme';

export type BaseCardProps = SpacingProps<Theme> &
  LayoutProps<Theme> &
  BorderProps<Theme> &
  BackgroundColorProps<Theme> &
  VariantProps<Theme, 'cardVariants'> &
  PressableProps;

/** A pressable box that looks as its variant says. */
export const BaseCard = createRestyleComponent<BaseCardProps, Theme>(
  [spacing, layout, border, backgroundColor, createVariant({ themeKey: 'cardVariants' })],
  Pressable,
);
