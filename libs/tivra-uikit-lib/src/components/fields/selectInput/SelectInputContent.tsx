import { useContext, type Ref } from 'react';
import type { StyleProp, ViewInstance, ViewStyle } from 'react-native';

import { testIdPrefix } from '../../../testIdPrefix';
import { useTheme } from '../../../theme';
import { PopOver } from '../../popOver/PopOver';
import { usePopOver } from '../../popOver/PopOverContext';
import { View } from '../../primitives/View';
import type { FieldVariant } from '../fieldState';
import { BaseSelectInputContent, type BaseSelectInputContentProps } from './BaseSelectInputContent';
import { ChevronButton } from './ChevronButton';
import { OptionContent } from './OptionContent';
import { describeSelection, selectionAfterPress } from './selection';
import { SelectInputContext } from './SelectInputContext';
import type { SelectInputItem } from './SelectInputItem';
import { SelectInputType } from './SelectInputType';
import { SimpleSelectInputMenu } from './SimpleSelectInputMenu';
import { useSelectInputStyle } from './useSelectInputStyle';

export interface SelectInputContentProps extends Omit<
  BaseSelectInputContentProps,
  'variant' | 'children' | 'disabled'
> {
  type?: SelectInputType;
  size?: 'medium' | 'small';
  selectInputItems: SelectInputItem[];
  /** In order of selection; a single select has one at most. */
  selectedIndex?: number[] | null;
  setSelectedIndex?: (selectedIndex: number[]) => void;
  placeholder?: string;
  variant?: FieldVariant;
  disabled?: boolean;
  /** Anything truthy is an error. */
  isError?: unknown;
  inputContainerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<ViewInstance>;
}

/** A small field is too narrow for its own menu. */
const smallMenuWidth = 220;

export function SelectInputContent({
  type = SelectInputType.UNIQUE_SELECT,
  size = 'medium',
  selectInputItems,
  selectedIndex,
  setSelectedIndex,
  placeholder,
  variant,
  disabled = false,
  isError,
  inputContainerStyle,
  'aria-label': name,
  onPress,
  ...rest
}: SelectInputContentProps) {
  const { spacing } = useTheme();
  const { isFocused, setIsFocused } = useContext(SelectInputContext);
  const { hidePopOver } = usePopOver();
  const { currentVariant, containerProps, buttonProps } = useSelectInputStyle(
    variant,
    disabled,
    isError,
    isFocused,
  );
  const isMultiple = type === SelectInputType.MULTIPLE_SELECT;
  const isSmall = size === 'small';
  const withIcon = selectInputItems[0] !== undefined && 'icon' in selectInputItems[0];
  const selectionText = describeSelection(selectedIndex ?? [], selectInputItems, withIcon);

  const open = () => setIsFocused(true);
  const close = () => {
    hidePopOver();
    setIsFocused(false);
  };

  return (
    <View
      testID={`${testIdPrefix}select-input-content`}
      {...containerProps}
      style={[inputContainerStyle, containerProps.style]}
    >
      <PopOver
        disabled={disabled}
        width={isSmall ? smallMenuWidth : undefined}
        verticalOffset={spacing['100']}
        onPopOverOpen={open}
        onPopOverClose={close}
        content={
          <SimpleSelectInputMenu
            {...{ isMultiple, selectedIndex, selectInputItems }}
            onItemPress={(index) => {
              setSelectedIndex?.(selectionAfterPress(selectedIndex ?? [], index, isMultiple));
              if (!isMultiple) close();
            }}
          />
        }
      >
        <BaseSelectInputContent
          testID={`${testIdPrefix}select-input`}
          role="button"
          aria-label={[name, selectionText || placeholder].filter(Boolean).join(', ')}
          aria-disabled={disabled}
          variant={currentVariant}
          flexDirection="row"
          alignItems="center"
          {...rest}
          disabled={disabled}
          onPress={(event) => {
            if (isFocused) close();
            else open();
            onPress?.(event);
          }}
        >
          <OptionContent
            {...{ isSmall, placeholder, selectedIndex, selectInputItems }}
            isDisabled={disabled}
            withIcon={withIcon}
          />
          <ChevronButton isOpen={isFocused} isSmall={isSmall} {...buttonProps} />
        </BaseSelectInputContent>
      </PopOver>
    </View>
  );
}
