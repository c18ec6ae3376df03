import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@qirv-uikit';
import { ControlPressable, useTheme } from '@tivra-uikit';

export interface RoundButtonProps {
  side: 'left' | 'right';
  icon: string;
  /** For screen readers. */
  label: string | undefined;
  testID: string;
  'aria-expanded'?: boolean;
  onPress: () => void;
}

/** Floats in an upper corner, visible on images as well as on white. */
export function RoundButton({ side, icon, label, testID, onPress, ...rest }: RoundButtonProps) {
  const { colors, spacing } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <ControlPressable
      testID={testID}
      role="button"
      aria-label={label}
      {...rest}
      hitSlop={8}
      onPress={onPress}
      style={[
        styles.button,
        {
          top: top + spacing.spacing100,
          [side]: spacing.spacing100,
          borderColor: colors.grey500,
        },
      ]}
    >
      <Icon svg={icon} size={24} color={colors.white} />
    </ControlPressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 4,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
});
