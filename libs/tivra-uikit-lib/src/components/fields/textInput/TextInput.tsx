import { useId, useState, type ReactElement, type Ref } from 'react';
import type { BlurEvent, FocusEvent, StyleProp, ViewStyle, TextInputInstance } from 'react-native';
import Animated from 'react-native-reanimated';

import { testIdPrefix } from '../../../testIdPrefix';
import { useTheme } from '../../../theme';
import { getFontWeight } from '../../../utils/fonts';
import type { Mask, MaskFunction } from '../../../utils/masks';
import { View } from '../../primitives/View';
import { FieldLabel, type FieldLabelProps } from '../FieldLabel';
import type { FieldVariant } from '../fieldState';
import { BaseTextInput, type BaseTextInputProps } from './BaseTextInput';
import { HelperLine, type HelperLineProps } from './HelperLine';
import { useMaskedInputProps } from './useMaskedInputProps';
import { useStyle } from './useStyle';

export interface TextInputProps
  extends Omit<BaseTextInputProps, 'variant'>, FieldLabelProps, HelperLineProps {
  /** The look while the field is neither disabled, focused nor in error. */
  variant?: FieldVariant;
  mask?: Mask | MaskFunction;
  /** Lets the mask append the next separator while typing. */
  maskAutoComplete?: boolean;
  /** Keeps whitespace in the reported text, as a text of several words needs. */
  keepsWhitespace?: boolean;
  /** Drawn over the right end of the box. */
  inputComponent?: ReactElement;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  minHeight?: number;
  maxHeight?: number;
  ref?: Ref<TextInputInstance>;
}

/** Reports the text without whitespace, and shows `value` through the mask. */
export function TextInput({
  label,
  labelStyle,
  optionalLabel,
  labelIcon,
  helperText,
  helpIcon,
  helpTextStyle,
  isError,
  variant,
  editable,
  mask,
  maskAutoComplete = true,
  keepsWhitespace,
  value,
  onChangeText,
  onFocus,
  onBlur,
  inputComponent,
  containerStyle,
  inputContainerStyle,
  minHeight = 48,
  maxHeight,
  textAlignVertical,
  style = { minHeight, maxHeight, textAlignVertical },
  ...rest
}: TextInputProps) {
  const { colors, fontSize } = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  const helperId = useId();
  const { currentVariant, labelProps, optionalLabelProps, containerProps, helpTextProps } =
    useStyle(variant, editable === false, isError, isFocused);
  const maskedProps = useMaskedInputProps(
    {
      value,
      onChangeText: (text) => onChangeText?.(keepsWhitespace ? text : text.replace(/\s/g, '')),
      maskAutoComplete,
    },
    mask,
  );
  const isReadOnly = currentVariant === 'disabled' || currentVariant === 'filledDisabled';
  const webProps = {
    'aria-invalid': Boolean(isError),
    'aria-describedby': helperText ? helperId : undefined,
  };

  return (
    <Animated.View
      testID={`${testIdPrefix}text-input-container`}
      style={[{ width: '100%' }, containerStyle]}
    >
      <FieldLabel
        name="text-input"
        {...{ label, labelStyle, optionalLabel, labelIcon, labelProps, optionalLabelProps }}
      />
      <View
        justifyContent="center"
        {...containerProps}
        style={[inputContainerStyle, containerProps.style]}
      >
        <BaseTextInput
          testID={`${testIdPrefix}text-input`}
          accessibilityLabel={[label, optionalLabel].filter(Boolean).join(' ') || undefined}
          accessibilityHint={helperText}
          aria-disabled={isReadOnly}
          {...webProps}
          variant={currentVariant}
          editable={isReadOnly ? false : editable}
          placeholderTextColor={isReadOnly ? colors.inputForegroundContentDisabled : colors.grey600}
          paddingRight={inputComponent ? '300' : undefined}
          style={[
            { fontSize: fontSize['1000'], outlineStyle: 'solid', outlineWidth: 0 },
            getFontWeight('Inter', '400'),
            style,
          ]}
          onFocus={(event: FocusEvent) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event: BlurEvent) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          {...maskedProps}
          {...rest}
        />
        {inputComponent ? (
          <View position="absolute" right={12}>
            {inputComponent}
          </View>
        ) : null}
      </View>
      <HelperLine
        id={helperId}
        {...{ helperText, helpIcon, helpTextStyle, isError, helpTextProps }}
      />
    </Animated.View>
  );
}
