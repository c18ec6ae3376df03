import { useContext, useImperativeHandle, useRef } from 'react';
import type { TextInputInstance } from 'react-native';

import { ControlLabelsContext } from '@tivra-uikit/ControlLabelsContext';
import { ControlPressable } from '@tivra-uikit/components/fields/ControlPressable';

import { testId } from '../../../testId';
import { useTheme } from '../../../theme';
import { searchIcon } from '../../../icons';
import { Icon } from '../../icon';
import { View } from '../../primitives';
import { TextField, type TextFieldProps } from './TextField';

/** A filled disc with a cross cut into it. */
const clearIcon =
  '<svg width="24" height="24" viewBox="0 0 24 24" fill="none" stroke-linecap="round">' +
  '<circle cx="12" cy="12" r="9" fill="currentColor"/>' +
  '<path d="M9 9l6 6M15 9l-6 6" stroke="white" stroke-width="2"/></svg>';

export type SearchFieldProps = Omit<TextFieldProps, 'size' | 'animated' | 'prefix' | 'suffix'>;

export function SearchField({ ref, value, onChangeText, disabled, ...rest }: SearchFieldProps) {
  const { colors } = useTheme();
  const { clear } = useContext(ControlLabelsContext);
  const input = useRef<TextInputInstance>(null);
  useImperativeHandle<TextInputInstance | null, TextInputInstance | null>(
    ref,
    () => input.current,
    [],
  );

  function clearText() {
    onChangeText?.('');
    input.current?.focus();
  }

  return (
    <View width="100%">
      <TextField
        ref={input}
        size="search"
        role="searchbox"
        returnKeyType="search"
        value={value}
        onChangeText={onChangeText}
        disabled={disabled}
        prefix={<Icon svg={searchIcon} color={colors.grey500} />}
        suffix={
          value ? (
            <ControlPressable
              role="button"
              aria-label={clear}
              hitSlop={10}
              disabled={disabled}
              onPress={clearText}
              testID={testId('searchField-clear-button-touchable')}
            >
              <Icon svg={clearIcon} color={colors.grey500} />
            </ControlPressable>
          ) : null
        }
        {...rest}
      />
    </View>
  );
}
