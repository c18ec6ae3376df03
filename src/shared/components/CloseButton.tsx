import { useContext } from 'react';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { crossIcon, Icon } from '@qirv-uikit';
import { ControlLabelsContext, useTheme } from '@tivra-uikit';

export interface CloseButtonProps {
  onPressClose?: () => void;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The cross in the upper right corner of a sheet. */
export function CloseButton({ onPressClose, size = 24, color, style }: CloseButtonProps) {
  const { colors } = useTheme();
  const { close } = useContext(ControlLabelsContext);
  return (
    <Pressable
      testID="tivra-component-close-button"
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
