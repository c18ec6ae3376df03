import { Pressable, type PressableProps } from 'react-native';

import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { getFontFamily, Text } from '../primitives';
import { snackbarInk } from './snackbarLook';
import type { SnackbarType } from './snackbarTypes';

export interface SnackbarRightActionProps extends PressableProps {
  type?: SnackbarType;
  label?: string;
}

export function SnackbarRightAction({ type, label, ...rest }: SnackbarRightActionProps) {
  const { fontFamily, fontSize, lineHeight, spacing } = useTheme();
  return (
    <Pressable
      role="button"
      testID={testId('snackbar-right-action')}
      style={({ pressed }) => ({
        flexShrink: 1,
        minWidth: 44,
        justifyContent: 'center',
        paddingRight: spacing.spacing200,
        paddingVertical: spacing.spacing200,
        opacity: pressed ? 0.6 : 1,
      })}
      {...rest}
    >
      <Text
        color={snackbarInk(type)}
        fontSize={fontSize.fontSize85}
        lineHeight={lineHeight.lineHeight90}
        {...getFontFamily(fontFamily.roboto, 'bold')}
      >
        {label}
      </Text>
    </Pressable>
  );
}
