import {
  boxRestyleFunctions,
  type BoxProps,
  createRestyleComponent,
  createVariant,
  type VariantProps,
} from '@shopify/restyle';
import { Pressable, type PressableProps } from 'react-native';

import type { Theme } from '../../theme';

export type BaseCardProps = BoxProps<Theme> & VariantProps<Theme, 'cardVariants'> & PressableProps;

/** Pressable box styled by `cardVariants`. */
export const BaseCard = createRestyleComponent<BaseCardProps, Theme>(
  [...boxRestyleFunctions, createVariant({ themeKey: 'cardVariants' })],
  Pressable,
);
