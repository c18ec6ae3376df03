import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { type ColorName, useTheme } from '../../theme';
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
    <Pressable
      role="button"
      hitSlop={6}
      onPress={onPress}
      style={({ pressed }) => [
        { paddingVertical: spacing['100'], alignSelf: 'flex-start' },
        pressed && { opacity: opacity.medium },
        style,
      ]}
    >
      <Text variant="bodyPlumpSm" color={color}>
        {label}
      </Text>
    </Pressable>
  );
}
