import { useContext, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { testIdPrefix } from '../../../testIdPrefix';
import { PopOverProvider } from '../../popOver/PopOverProvider';
import { Text } from '../../primitives/Text';
import { FieldLabel, type FieldLabelProps } from '../FieldLabel';
import type { FieldVariant } from '../fieldState';
import { SelectInputContext } from './SelectInputContext';
import { useSelectInputStyle } from './useSelectInputStyle';

export interface SelectInputContainerProps extends FieldLabelProps {
  size?: 'medium' | 'small';
  variant?: FieldVariant;
  disabled?: boolean;
  /** Anything truthy is an error. */
  isError?: unknown;
  helperText?: string;
  helpTextStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The label and helper text around the field. */
export function SelectInputContainer({
  size,
  variant,
  disabled,
  isError,
  helperText,
  helpTextStyle,
  containerStyle,
  children,
  ...label
}: SelectInputContainerProps) {
  const { isFocused } = useContext(SelectInputContext);
  const { labelProps, optionalLabelProps, helpTextProps } = useSelectInputStyle(
    variant,
    disabled,
    isError,
    isFocused,
  );
  return (
    <PopOverProvider>
      <Animated.View
        testID={`${testIdPrefix}select-input-container`}
        style={[size === 'small' ? { alignSelf: 'flex-start' } : { width: '100%' }, containerStyle]}
      >
        <FieldLabel name="select-input" {...label} {...{ labelProps, optionalLabelProps }} />
        {children}
        {helperText ? (
          <Animated.View entering={FadeIn.duration(300)} exiting={FadeOut.duration(300)}>
            <Text
              testID={`${testIdPrefix}select-input-helper-text`}
              variant="captionMd"
              marginTop="100"
              {...helpTextProps}
              style={helpTextStyle}
              role={isError ? 'alert' : undefined}
            >
              {helperText}
            </Text>
          </Animated.View>
        ) : null}
      </Animated.View>
    </PopOverProvider>
  );
}
