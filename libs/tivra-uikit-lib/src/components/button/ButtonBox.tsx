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
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import type { Theme } from '../../theme';
import type { TransitionStyle } from '../motion/useTransition';

export type ButtonBoxProps = SpacingProps<Theme> &
  LayoutProps<Theme> &
  BorderProps<Theme> &
  BackgroundColorProps<Theme> &
  VariantProps<Theme, 'buttonVariants'> &
  Omit<PressableProps, 'style' | 'children'> & {
    style?: StyleProp<ViewStyle>;
    children?: React.ReactNode;
  };

export const ButtonBox = createRestyleComponent<
  Omit<ButtonBoxProps, 'style'> & { style?: TransitionStyle },
  Theme
>(
  [spacing, layout, border, backgroundColor, createVariant({ themeKey: 'buttonVariants' })],
  Animated.createAnimatedComponent(Pressable),
);
