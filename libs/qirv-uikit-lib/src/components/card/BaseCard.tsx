import {
  boxRestyleFunctions,
  createRestyleComponent,
  createVariant,
  type BoxProps,
  type VariantProps,
} from '@shopify/restyle';
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { fillWidth } from '@tivra-uikit/components/card/fillWidth';

import type { KitTheme } from '../../theme';

export interface BaseCardProps
  extends
    BoxProps<KitTheme>,
    VariantProps<KitTheme, 'cardVariants'>,
    Omit<PressableProps, 'children' | 'style' | keyof BoxProps<KitTheme>> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const CardBox = createRestyleComponent<BaseCardProps, KitTheme>(
  [...boxRestyleFunctions, createVariant({ themeKey: 'cardVariants' })],
  Pressable,
);

/** A pressable surface in one of the theme's card variants. */
export function BaseCard(props: BaseCardProps) {
  return (
    <CardBox
      role={props.onPress ? 'button' : undefined}
      tabIndex={props.onPress ? undefined : -1}
      // Without a press handler, screen readers focus the children instead.
      accessible={Boolean(props.onPress)}
      // Not `flex`: on web, all cards in a column would get the same height.
      flexGrow={1}
      flexShrink={1}
      {...fillWidth(props)}
      overflow="hidden"
      {...props}
    />
  );
}
