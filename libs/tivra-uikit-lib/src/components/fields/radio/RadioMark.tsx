import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { testIdPrefix } from '../../../testIdPrefix';
import { BaseRadioInput } from './BaseRadioInput';
import { useStyle, type RadioVariant } from './useStyle';

export interface RadioMarkProps {
  isOn: boolean;
  variant?: RadioVariant;
  disabled?: boolean;
  isError?: unknown;
  isPressed?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** Only the drawing: the parent handles presses. */
export function RadioMark({
  isOn,
  variant = 'default',
  disabled = false,
  isError,
  isPressed = false,
  contentContainerStyle,
}: RadioMarkProps) {
  const { currentVariant, shadowContainerProps, contentProps } = useStyle(
    variant,
    isOn,
    disabled,
    isError,
    isPressed,
  );
  return (
    <Animated.View {...shadowContainerProps}>
      <BaseRadioInput
        testID={`${testIdPrefix}radio`}
        variant={currentVariant}
        style={contentContainerStyle}
      >
        <Animated.View style={contentProps.style} />
      </BaseRadioInput>
    </Animated.View>
  );
}
