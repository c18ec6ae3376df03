import { useController, type Control } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { getRowKeys } from '@/shared/getRowKeys';
import { Text, View } from '@qirv-uikit';
import { ControlPressable, useTheme } from '@tivra-uikit';

import type { AnswerValues } from './answerForm';

interface AdditionalInformationListProps {
  control: Control<AnswerValues>;
  label: string;
  values: readonly string[];
  isDisabled: boolean;
  isHidden: boolean;
}

/** Single-choice list of answers. */
export function AdditionalInformationList({
  control,
  label,
  values,
  isDisabled,
  isHidden,
}: AdditionalInformationListProps) {
  const { field } = useController({ control, name: 'value', rules: { required: true } });
  const keys = getRowKeys(values, (value) => value);
  if (isHidden) return null;
  return (
    <View role="radiogroup" aria-label={label} gap="spacing100">
      {values.map((item, index) => (
        <AdditionalListItem
          key={keys[index]}
          item={item}
          isSelected={!isDisabled && item === field.value}
          onSelect={field.onChange}
        />
      ))}
    </View>
  );
}

interface AdditionalListItemProps {
  item: string;
  isSelected: boolean;
  onSelect: (item: string) => void;
}

function AdditionalListItem({ item, isSelected, onSelect }: AdditionalListItemProps) {
  const { colors } = useTheme();
  return (
    <ControlPressable
      role="radio"
      aria-checked={isSelected}
      onPress={() => onSelect(item)}
      style={[
        styles.item,
        {
          borderColor: isSelected ? colors.grey800 : colors.grey300,
          backgroundColor: isSelected ? colors.grey100 : colors.white,
        },
        isSelected && styles.selected,
      ]}
    >
      <Text variant="bodyM1" weight={isSelected ? 'bold' : 'regular'} textAlign="center">
        {item}
      </Text>
    </ControlPressable>
  );
}

// Less padding makes up for the thicker border, so the layout doesn't shift.
const styles = StyleSheet.create({
  item: { padding: 16, borderWidth: 1, borderRadius: 8 },
  selected: { padding: 15, borderWidth: 2 },
});
