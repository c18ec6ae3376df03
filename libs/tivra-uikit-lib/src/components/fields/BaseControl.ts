import {
  border,
  createRestyleComponent,
  layout,
  spacing,
  type BorderProps,
  type LayoutProps,
  type SpacingProps,
} from '@shopify/restyle';
import type { PressableProps } from 'react-native';

import type { Theme } from '../../theme';
import { ControlPressable } from './ControlPressable';

export type BaseControlProps = SpacingProps<Theme> &
  BorderProps<Theme> &
  LayoutProps<Theme> &
  PressableProps;

/** The pressable row under check boxes, radios and toggles. */
export const BaseControl = createRestyleComponent<BaseControlProps, Theme>(
  [spacing, border, layout],
  ControlPressable,
);
