import { useContext } from 'react';
import { Pressable } from 'react-native';

import { testId } from '../../../testId';
import { useTheme } from '../../../theme';
import { searchIcon } from '../../../icons';
import { Icon } from '../../icon';
import { ControlLabelsContext } from '../../overlays/ControlLabelsContext';
import { View } from '../../primitives';
import { TouchReach } from '../../touch/TouchReach';
import { TextField, type TextFieldProps } from './TextField';

/** A filled disc with a cross cut into it. */
const clearIcon =
  '<svg width="24" height="24" viewBox="0 0 24 24" fill="none" stroke-linecap="round">' +
  '<circle cx="12" cy="12" r="9" fill="currentColor"/>' +
  '<path d="M9 9l6 6M15 9l-6 6" stroke="white" stroke-width="2"/></svg>';

export type SearchFieldProps = Omit<TextFieldProps, 'size' | 'animated' | 'prefix' | 'suffix'>;

export function SearchField({ value, onChangeText, ...rest }: SearchFieldProps) {
  const { colors } = useTheme();
  const { clear } = useContext(ControlLabelsContext);
  return (
    <View width="100%">
      <TextField
        size="search"
        role="searchbox"
        returnKeyType="search"
        value={value}
        onChangeText={onChangeText}
        prefix={<Icon svg={searchIcon} color={colors.grey500} />}
        suffix={
          value ? (
            <Pressable
              role="button"
              aria-label={clear}
              hitSlop={10}
              onPress={() => onChangeText?.('')}
              testID={testId('searchField-clear-button-touchable')}
            >
              <TouchReach by={10} />
              <Icon svg={clearIcon} color={colors.grey500} />
            </Pressable>
          ) : null
        }
        {...rest}
      />
    </View>
  );
}
