import {
  backgroundColor,
  type BackgroundColorProps,
  border,
  type BorderProps,
  createRestyleComponent,
  layout,
  type LayoutProps,
  position,
  type PositionProps,
  spacing,
  type SpacingProps,
} from '@shopify/restyle';
import type { ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';

import type { Theme } from '../../theme';
import type { TransitionStyle } from '../motion/useTransition';

export type HeaderBoxProps = LayoutProps<Theme> &
  BackgroundColorProps<Theme> &
  SpacingProps<Theme> &
  BorderProps<Theme> &
  PositionProps<Theme> &
  ViewProps;

export const HeaderBox = createRestyleComponent<
  Omit<HeaderBoxProps, 'style'> & { style?: TransitionStyle },
  Theme
>([layout, backgroundColor, spacing, border, position], Animated.View);
