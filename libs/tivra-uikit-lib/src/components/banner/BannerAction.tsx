import type { StyleProp, ViewStyle } from 'react-native';

import { type ColorName, useTheme } from '../../theme';
import { ControlPressable } from '../fields/ControlPressable';
import { Text } from '../primitives';

interface BannerActionProps {
  label: string;
  color: ColorName;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function BannerAction({ label, color, onPress, style }: BannerActionProps) {
  const { spacing, opacity } = useTheme();
  return (
    <ControlPressable
      role="button"
      hitSlop={6}
      onPress={onPress}
      style={({ pressed }) => [
        { paddingVertical: spacing['100'] },
        pressed && { opacity: opacity.medium },
        style,
      ]}
    >
      <Text variant="bodyPlumpSm" color={color}>
        {label}
      </Text>
    </ControlPressable>
  );
}
