import { useState } from 'react';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';

import { testIdPrefix } from '../../../testIdPrefix';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import type { BaseControlProps } from '../BaseControl';
import { BaseRadio } from './BaseRadio';
import { RadioMark } from './RadioMark';
import { useRadio } from './useRadio';
import type { RadioVariant } from './useStyle';

export interface RadioProps extends Omit<BaseControlProps, 'children' | 'disabled'> {
  /** The value of this option in its group. */
  value?: unknown;
  variant?: RadioVariant;
  /** Anything truthy is an error. */
  isError?: unknown;
  disabled?: boolean;
  /** If omitted, pass an `aria-label`. */
  label?: string;
  /** Only shown with a `label`. */
  description?: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Required for the radio to be selectable. */
  onPress?: (event: GestureResponderEvent) => void;
}

export function Radio({
  value,
  variant,
  isError,
  disabled = false,
  label,
  description,
  contentContainerStyle,
  onPressIn,
  onPressOut,
  onPress,
  ...rest
}: RadioProps) {
  const { isOn, isDisabled, select } = useRadio(value, disabled);
  const [isPressed, setIsPressed] = useState(false);
  return (
    <BaseRadio
      role="radio"
      aria-checked={isOn}
      aria-disabled={isDisabled}
      testID={`${testIdPrefix}radio-container`}
      hitSlop={10}
      disabled={isDisabled}
      flexDirection="row"
      alignItems="center"
      onPressIn={(event) => {
        onPressIn?.(event);
        setIsPressed(true);
      }}
      onPressOut={(event) => {
        onPressOut?.(event);
        setIsPressed(false);
      }}
      onPress={
        onPress &&
        ((event) => {
          select();
          onPress(event);
        })
      }
      {...rest}
    >
      <RadioMark
        {...{ isOn, variant, isError, isPressed, contentContainerStyle }}
        disabled={isDisabled}
      />
      {label ? (
        <View marginLeft="100" gap="50" flexShrink={1}>
          <Text variant="captionLg">{label}</Text>
          {description ? (
            <Text variant="bodyNormalSm" color="neutralForegroundPowerful">
              {description}
            </Text>
          ) : null}
        </View>
      ) : null}
    </BaseRadio>
  );
}
