import { useContext } from 'react';
import { Pressable, type PressableProps } from 'react-native';

import { ControlLabelsContext } from '@tivra-uikit/ControlLabelsContext';
import { useIsTextLarge } from '@tivra-uikit/utils/largerText';

import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { Text } from '../primitives';
import { getSnackbarTextColor } from './snackbarStyles';
import type { SnackbarType } from './snackbarTypes';

export interface SnackbarRightActionProps extends PressableProps {
  type?: SnackbarType;
  label?: string;
  /** For screen readers: this snackbar has no close button, and doesn't time out for them. */
  onDismiss?: () => void;
}

export function SnackbarRightAction({ type, label, onDismiss, ...rest }: SnackbarRightActionProps) {
  const { close } = useContext(ControlLabelsContext);
  const { fontSize, lineHeight, spacing } = useTheme();
  const mayWrap = useIsTextLarge();
  return (
    <Pressable
      role="button"
      accessibilityActions={[{ name: 'dismiss', label: close }]}
      onAccessibilityAction={onDismiss}
      testID={testId('snackbar-right-action')}
      style={({ pressed }) => ({
        flexShrink: 1,
        minWidth: 44,
        justifyContent: 'center',
        paddingLeft: mayWrap ? spacing.spacing150 : 0,
        paddingRight: spacing.spacing200,
        paddingVertical: spacing.spacing200,
        opacity: pressed ? 0.6 : 1,
      })}
      {...rest}
    >
      <Text
        color={getSnackbarTextColor(type)}
        fontSize={fontSize.fontSize85}
        lineHeight={lineHeight.lineHeight90}
        weight="bold"
      >
        {label}
      </Text>
    </Pressable>
  );
}
