import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useTheme } from '../../theme';
import { Text, View } from '../primitives';

export const BadgeSize = { SMALL: 'SMALL', MEDIUM: 'MEDIUM' } as const;
export type BadgeSize = keyof typeof BadgeSize;

export interface BadgeProps {
  children?: ReactNode;
  /** The mark shows only while this is true. */
  active?: boolean;
  value?: string;
  size?: BadgeSize;
  badgeStyle?: StyleProp<ViewStyle>;
  /** From the child's right edge, in points. */
  right?: number;
}

const diameter = { SMALL: 12, MEDIUM: 20 };

/** Marks its child: something new waits there. */
export function Badge({
  children,
  active = false,
  value,
  size = 'SMALL',
  badgeStyle,
  right = 0,
}: BadgeProps) {
  const { badgeVariants } = useTheme();
  const { color, ...look } = badgeVariants.defaults;
  return (
    <View>
      {children}
      {active && (
        <View
          position="absolute"
          top={0}
          right={right}
          minWidth={diameter[size]}
          height={diameter[size]}
          paddingHorizontal={value ? '50' : '0'}
          alignItems="center"
          justifyContent="center"
          pointerEvents="none"
          {...look}
          style={badgeStyle}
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
