import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';

import { ControlPressable } from '@tivra-uikit/components/fields/ControlPressable';

import { checkIcon } from '../../../icons';
import { testId } from '../../../testId';
import { useTheme } from '../../../theme';
import { Icon } from '../../icon';
import { View } from '../../primitives';
import { getHitSlop } from '../getHitSlop';
import { usePressScale } from '../usePressScale';
import { checkboxColors, type CheckboxColors } from './checkboxColors';
import { CheckboxFrame } from './CheckboxFrame';

export interface SimpleCheckboxProps extends CheckboxColors {
  value: boolean;
  handleOnPress: () => void;
  disabled?: boolean;
  checkboxSize?: number;
  tickColor?: string;
  'aria-label'?: string;
  /** Accepted, but not rendered. */
  children?: ReactNode;
}

/** Controlled checkbox. */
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
  const boxColors = checkboxColors(
    { isOn: value, disabled, fillColor, checkboxBorderColor },
    colors,
  );
  return (
    <View testID={testId('checkbox')} padding="spacing50">
      <ControlPressable
        role="checkbox"
        aria-checked={value}
        aria-label={label}
        disabled={disabled}
        hitSlop={getHitSlop(checkboxSize)}
        onPress={handleOnPress}
        onPressIn={onPressIn}
        onPressOut={onPressOut}
        testID={testId('checkbox-touchable')}
      >
        <Animated.View style={scaleStyle}>
          <CheckboxFrame
            size={checkboxSize}
            borderColor={boxColors.border}
            fillColor={boxColors.fill}
            isFilled={value}
          >
            <Icon svg={checkIcon} size={checkboxSize} color={tickColor ?? colors.white} />
          </CheckboxFrame>
        </Animated.View>
      </ControlPressable>
    </View>
  );
}
