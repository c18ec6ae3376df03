import {
  border,
  color,
  createRestyleComponent,
  createVariant,
  spacing,
  type BorderProps,
  type ColorProps,
  type SpacingProps,
  type VariantProps,
} from '@shopify/restyle';
import { TextInput, type TextInputProps } from 'react-native';

import type { Theme } from '../../../theme';

export type BaseTextInputProps = SpacingProps<Theme> &
  BorderProps<Theme> &
  ColorProps<Theme> &
  VariantProps<Theme, 'textInputVariants'> &
  TextInputProps;

/** Native `TextInput` with theme props, styled by `textInputVariants`. */
export const BaseTextInput = createRestyleComponent<BaseTextInputProps, Theme>(
  [createVariant({ themeKey: 'textInputVariants' }), spacing, border, color],
  TextInput,
);
