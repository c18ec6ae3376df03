import {
  backgroundColor,
  type BackgroundColorProps,
  border,
  type BorderProps,
  createRestyleComponent,
  layout,
  type LayoutProps,
  spacing,
  type SpacingProps,
} from '@shopify/restyle';
import type { ViewProps } from 'react-native';

import type { Theme } from '../../theme';
import { View } from '../primitives';

export type BaseBannerProps = LayoutProps<Theme> &
  SpacingProps<Theme> &
  BackgroundColorProps<Theme> &
  BorderProps<Theme> &
  ViewProps;

export const BaseBanner = createRestyleComponent<BaseBannerProps, Theme>(
  [layout, spacing, backgroundColor, border],
  View,
);
