import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';

import { pressWithSpace } from '@tivra-uikit/components/fields/pressWithSpace';

import { testId } from '../../../testId';
import { useTheme } from '../../../theme';
import { checkIcon } from '../../../icons';
import { Icon } from '../../icon';
import { View } from '../../primitives';
import { TouchReach } from '../../touch/TouchReach';
import { usePressScale } from '../usePressScale';
import { checkboxColors, type CheckboxColors } from './checkboxColors';
import { CheckboxFrame } from './CheckboxFrame';

export interface SimpleCheckboxProps extends CheckboxColors {
  value: boolean;
  handleOnPress: () => void;
  disabled?: boolean;
  checkboxSize?: number;
  tickColor?: string;
  /** What screen readers call the box. */
  'aria-label'?: string;
  /** Accepted, and not drawn. */
  children?: ReactNode;
}

/** A check box whose state is the screen's. */
export function SimpleCheckbox({
  value,
  handleOnPress,
  disabled = false,
  checkboxSize = 16,
  tickColor,
  fillColor,
  checkboxBorderColor,
  'aria-label': label,
}: SimpleCheckboxProps) {
  const { colors } = useTheme();
  const { scaleStyle, onPressIn, onPressOut } = usePressScale(0.91);
  const drawn = checkboxColors({ isOn: value, disabled, fillColor, checkboxBorderColor }, colors);
  const reach = Math.max(0, (44 - checkboxSize) / 2);
  return (
    <View testID={testId('checkbox')} padding="spacing50">
      <Pressable
        role="checkbox"
        aria-checked={value}
        aria-label={label}
        disabled={disabled}
        hitSlop={reach}
        onPress={handleOnPress}
        onPressIn={onPressIn}
        onPressOut={onPressOut}
        {...pressWithSpace}
        testID={testId('checkbox-touchable')}
      >
        <TouchReach by={reach} />
        <Animated.View style={scaleStyle}>
          <CheckboxFrame
            size={checkboxSize}
            borderColor={drawn.border}
            fillColor={drawn.fill}
            isFilled={value}
          >
            <Icon svg={checkIcon} size={checkboxSize} color={tickColor ?? colors.white} />
          </CheckboxFrame>
        </Animated.View>
      </Pressable>
    </View>
  );
}
