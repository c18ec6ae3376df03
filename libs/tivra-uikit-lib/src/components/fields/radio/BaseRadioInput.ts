import {
  border,
  createRestyleComponent,
  createVariant,
  spacing,
  type BorderProps,
  type SpacingProps,
  type VariantProps,
} from '@shopify/restyle';
import { View, type ViewProps } from 'react-native';

import type { Theme } from '../../../theme';

type BaseRadioInputProps = SpacingProps<Theme> &
  BorderProps<Theme> &
  VariantProps<Theme, 'radioVariants'> &
  ViewProps;

/** The ring of a radio. */
export const BaseRadioInput = createRestyleComponent<BaseRadioInputProps, Theme>(
  [createVariant({ themeKey: 'radioVariants' }), spacing, border],
  View,
);
