import { useContext } from 'react';
import { Pressable, type PressableProps } from 'react-native';

import { ControlLabelsContext } from '@tivra-uikit/ControlLabelsContext';

import { crossIcon } from '../../icons';
import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { Icon } from '../icon';

import { getSnackbarTextColor } from './snackbarStyles';
import type { SnackbarType } from './snackbarTypes';

export interface SnackbarCloseProps extends PressableProps {
  type?: SnackbarType;
}

export function SnackbarClose({ type, ...rest }: SnackbarCloseProps) {
  const { spacing } = useTheme();
  const { close } = useContext(ControlLabelsContext);
  return (
    <Pressable
      role="button"
      aria-label={close}
      testID={testId('snackbar-close')}
      style={({ pressed }) => ({
        flexShrink: 1,
        // Overlaps the message's margin, to enlarge the touch target of the small icon.
        marginLeft: -spacing.spacing150,
        padding: spacing.spacing150,
        opacity: pressed ? 0.6 : 1,
      })}
      {...rest}
    >
      <Icon svg={crossIcon} size={20} color={getSnackbarTextColor(type)} />
    </Pressable>
  );
}
