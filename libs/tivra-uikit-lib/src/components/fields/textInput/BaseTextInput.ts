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

/** The native field with theme keys as properties and a look for each state. */
export const BaseTextInput = createRestyleComponent<BaseTextInputProps, Theme>(
  [createVariant({ themeKey: 'textInputVariants' }), spacing, border, color],
  TextInput,
);
