import { useContext, useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import {
  Keyboard,
  Pressable,
  StyleSheet,
  View,
  type ListRenderItem,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useFontScale } from '@tivra-uikit/utils/largerText';

import { testId } from '../../../testId';
import { useTheme } from '../../../theme';
import { MergeFieldsContext } from '../textField/MergeFieldsContext';
import { isSameItem } from './isSameItem';
import { ListItems } from './ListItems';
import { SelectCaret } from './SelectCaret';
import { SelectFieldContext } from './SelectFieldContext';
import { SelectFloatingText } from './SelectFloatingText';
import { SelectPlainText } from './SelectPlainText';
import { getSelectStyles } from './selectStyles';
import { useSelection, type SelectionProps } from './useSelection';

export interface SelectFieldProps<Values extends FieldValues, Item> extends SelectionProps<
  Values,
  Item
> {
  items: readonly Item[];
  renderItem: ListRenderItem<Item>;
  placeholder?: string;
  /** Defaults to a bordered field with a floating placeholder. */
  borderType?: 'without' | 'calculator';
  disable?: boolean;
  /** Accessibility props that link the field to its error message. */
  errorProps?: object;
  style?: StyleProp<ViewStyle>;
}

/** A select field bound to one field of the screen's form. */
export function SelectField<Values extends FieldValues = FieldValues, Item = unknown>({
  items,
  renderItem,
  placeholder,
  borderType,
  disable,
  errorProps,
  style,
  ...selection
}: SelectFieldProps<Values, Item>) {
  const theme = useTheme();
  const fontScale = useFontScale();
  const { isMerged } = useContext(MergeFieldsContext);
  const { current, label, selectItem, setRowLabel } = useSelection(selection);
  const [isOpen, setIsOpen] = useState(false);
  const [isDisabledByChild, setIsDisabledByChild] = useState(false);
  const isDisabled = disable ?? isDisabledByChild;
  const closeList = () => setIsOpen(false);

  function openList() {
    // The keyboard would cover the list, or reappear when it closes.
    Keyboard.dismiss();
    setIsOpen(true);
  }

  const variant = borderType ?? 'bordered';
  const { box, row } = getSelectStyles(variant, { isDisabled, isMerged, fontScale }, theme);

  return (
    <SelectFieldContext
      value={{
        itemLabel: label,
        currentItem: current,
        disable: isDisabled,
        setItemLabel: setRowLabel,
        setCurrentItem: selectItem,
        setDisable: setIsDisabledByChild,
        onItemPress: closeList,
      }}
    >
      <View style={[styles.box, box, variant !== 'without' && style]}>
        <Pressable
          role="button"
          aria-expanded={isOpen}
          {...errorProps}
          disabled={isDisabled}
          onPress={openList}
          testID={testId('select-field-touchable')}
          style={({ pressed }) => [styles.row, row, pressed && styles.pressed]}
        >
          {variant === 'bordered' ? (
            <SelectFloatingText placeholder={placeholder} label={label} isDisabled={isDisabled} />
          ) : (
            <SelectPlainText
              text={label ?? placeholder}
              hasSelection={label !== undefined}
              isDisabled={isDisabled}
              isCompact={variant === 'calculator'}
            />
          )}
          <SelectCaret variant={variant} isOpen={isOpen} isDisabled={isDisabled} />
        </Pressable>
      </View>
      <ListItems
        aria-label={placeholder}
        items={items}
        renderItem={renderItem}
        getLabel={selection.displayKeyLabel}
        isSelected={(item) => isSameItem(item, current)}
        isVisible={isOpen}
        onRequestClose={closeList}
      />
    </SelectFieldContext>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', overflow: 'hidden' },
  // Inset the focus ring: the box clips its overflow.
  row: { borderRadius: 8, outlineOffset: -2 },
  pressed: { opacity: 0.6 },
});
