import {
  createRestyleComponent,
  createVariant,
  layout,
  spacing,
  type LayoutProps,
  type SpacingProps,
  type VariantProps,
} from '@shopify/restyle';
import type { PressableProps } from 'react-native';

import type { Theme } from '../../../theme';
import { ControlPressable } from '../ControlPressable';

export type BaseSelectInputContentProps = SpacingProps<Theme> &
  LayoutProps<Theme> &
  VariantProps<Theme, 'selectInputVariants'> &
  PressableProps;

/** Pressable box styled by `selectInputVariants`. */
export const BaseSelectInputContent = createRestyleComponent<BaseSelectInputContentProps, Theme>(
  [createVariant({ themeKey: 'selectInputVariants' }), spacing, layout],
  ControlPressable,
);
