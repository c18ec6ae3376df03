import { useState, type ReactNode } from 'react';
import type { FieldValues } from 'react-hook-form';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated';

import { ControlPressable } from '@tivra-uikit/components/fields/ControlPressable';

import { checkIcon } from '../../../icons';
import { strokes } from '../../../icons/line';
import { testId } from '../../../testId';
import { useTheme } from '../../../theme';
import { Icon } from '../../icon';
import { getHitSlop } from '../getHitSlop';
import { useFormToggle, type FormToggleProps } from '../useFormToggle';
import { usePressScale } from '../usePressScale';
import { checkboxColors, type CheckboxColors } from './checkboxColors';
import { CheckboxFrame } from './CheckboxFrame';

/** Short, because the indeterminate mark is scaled up. */
const dashIcon = strokes('M8.5 12h7');

export interface CheckboxProps<Values extends FieldValues>
  extends FormToggleProps<Values>, CheckboxColors {
  /** Neither on nor off, until the next press. */
  indeterminate?: boolean;
  disabled?: boolean;
  checkboxSize?: number;
  tickColor?: string;
  /** Position of the box relative to its label. */
  iconPosition?: 'before' | 'after';
  /** The label. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A check box bound to one field of the screen's form. */
export function Checkbox<Values extends FieldValues = FieldValues>({
  name,
  control,
  rules,
  defaultValue,
  shouldUnregister,
  checked,
  indeterminate = false,
  disabled = false,
  checkboxSize = 16,
  fillColor,
  checkboxBorderColor,
  tickColor,
  iconPosition = 'before',
  children,
  style,
}: CheckboxProps<Values>) {
  const { colors } = useTheme();
  const { scaleStyle, onPressIn, onPressOut } = usePressScale(0.91);
  const { isOn, setIsOn } = useFormToggle({
    name,
    control,
    rules,
    defaultValue,
    shouldUnregister,
    checked,
  });
  const [isIndeterminate, setIsIndeterminate] = useResettableState(indeterminate);

  function press() {
    setIsOn(!isIndeterminate && !isOn);
    setIsIndeterminate(false);
  }

  const isTicked = isOn && !isIndeterminate;
  const markStyle = useAnimatedStyle(() => ({
    transform: [{ scale: withSpring(isTicked ? 1 : 1.5) }],
  }));
  const boxColors = checkboxColors(
    { isOn, isIndeterminate, disabled, fillColor, checkboxBorderColor },
    colors,
  );

  const box = (
    <Animated.View style={scaleStyle}>
      <CheckboxFrame
        size={checkboxSize}
        borderColor={boxColors.border}
        fillColor={boxColors.fill}
        isFilled={isOn || isIndeterminate || disabled}
      >
        {(isOn || isIndeterminate) && (
          <Animated.View style={markStyle}>
            <Icon
              svg={isIndeterminate ? dashIcon : checkIcon}
              size={checkboxSize}
              color={tickColor ?? colors.white}
            />
          </Animated.View>
        )}
      </CheckboxFrame>
    </Animated.View>
  );

  return (
    <View testID={testId('checkbox')}>
      <ControlPressable
        role="checkbox"
        aria-checked={isIndeterminate ? 'mixed' : isOn}
        disabled={disabled}
        hitSlop={getHitSlop(checkboxSize)}
        onPress={press}
        onPressIn={onPressIn}
        onPressOut={onPressOut}
        testID={testId('checkbox-touchable')}
      >
        <View style={[styles.row, style]}>
          {iconPosition === 'before' && box}
          {children}
          {iconPosition === 'after' && box}
        </View>
      </ControlPressable>
    </View>
  );
}

/** State that resets to the prop's value whenever the prop changes. */
function useResettableState(propValue: boolean) {
  const [state, setState] = useState({ propValue, value: propValue });
  if (state.propValue !== propValue) setState({ propValue, value: propValue });
  return [state.value, (value: boolean) => setState({ propValue, value })] as const;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
});
