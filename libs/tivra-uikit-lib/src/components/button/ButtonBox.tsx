import {
  boxRestyleFunctions,
  type BoxProps,
  createRestyleComponent,
  createVariant,
  type VariantProps,
} from '@shopify/restyle';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import type { Theme } from '../../theme';
import type { TransitionStyle } from '../motion/useTransition';

export type ButtonBoxProps = BoxProps<Theme> &
  VariantProps<Theme, 'buttonVariants'> &
  Omit<PressableProps, 'style' | 'children'> & {
    style?: StyleProp<ViewStyle>;
    children?: React.ReactNode;
  };

export const ButtonBox = createRestyleComponent<
  Omit<ButtonBoxProps, 'style'> & { style?: TransitionStyle },
  Theme
>(
  [...boxRestyleFunctions, createVariant({ themeKey: 'buttonVariants' })],
  Animated.createAnimatedComponent(Pressable),
);
