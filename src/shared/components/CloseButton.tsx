import { useContext } from 'react';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { crossIcon, Icon } from '@qirv-uikit';
import { ControlLabelsContext, useTheme } from '@tivra-uikit';

export interface CloseButtonProps {
  onPressClose?: () => void;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The cross in the upper right corner of a sheet. */
export function CloseButton({
  onPressClose,
  size = 24,
  color,
  style,
  testID = 'tivra-component-close-button',
}: CloseButtonProps) {
  const { colors } = useTheme();
  const { close } = useContext(ControlLabelsContext);
  return (
    <Pressable
      testID={testID}
      role="button"
      aria-label={close}
      hitSlop={12}
      onPress={onPressClose}
      style={[styles.button, style]}
    >
      <Icon svg={crossIcon} size={size} color={color ?? colors.grey500} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-end' } });
