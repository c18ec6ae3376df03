import { cloneElement, isValidElement, useContext, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { ControlLabelsContext } from '../../ControlLabelsContext';
import { useTheme } from '../../theme';
import { Text, View } from '../primitives';

export const BadgeSize = { SMALL: 'SMALL', MEDIUM: 'MEDIUM' } as const;
export type BadgeSize = keyof typeof BadgeSize;

export interface BadgeProps {
  children?: ReactNode;
  /** Whether the badge is shown. */
  active?: boolean;
  value?: string;
  size?: BadgeSize;
  badgeStyle?: StyleProp<ViewStyle>;
  /** From the child's right edge, in points. */
  right?: number;
}

const sizes = { SMALL: { diameter: 12, top: -4 }, MEDIUM: { diameter: 20, top: -9 } };

/** Distance from the edge of a 44-point button to its icon, where the badge belongs. */
const TOUCH_INSET = 10;

/** Marks its child as having something new, and adds that to the child's `aria-label`. */
export function Badge({
  children,
  active = false,
  value,
  size = 'SMALL',
  badgeStyle,
  right = 0,
}: BadgeProps) {
  const { badgeVariants } = useTheme();
  const { color, ...boxStyle } = badgeVariants.defaults;
  const { diameter, top } = sizes[size];
  const { attention, newItems } = useContext(ControlLabelsContext);
  const hasLabel =
    isValidElement<{ 'aria-label'?: string }>(children) && children.props['aria-label'];
  return (
    <View>
      {active && hasLabel
        ? cloneElement(children, {
            'aria-label': `${children.props['aria-label']}, ${value ? newItems(value) : attention}`,
          })
        : children}
      {active && (
        <View
          aria-hidden
          position="absolute"
          top={top}
          right={right}
          minWidth={diameter}
          height={diameter}
          paddingHorizontal={value ? '50' : '0'}
          alignItems="center"
          justifyContent="center"
          pointerEvents="none"
          {...boxStyle}
          style={[{ marginTop: TOUCH_INSET }, badgeStyle]}
        >
          {value && (
            <Text variant="captionSm" color={color} maxFontSizeMultiplier={1}>
              {value}
            </Text>
          )}
        </View>
      )}
    </View>
  );
}
