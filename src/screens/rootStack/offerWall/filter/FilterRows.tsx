import { Pressable, StyleSheet } from 'react-native';

import { checkIcon, chevronRightIcon, Icon, Text, View } from '@qirv-uikit';
import { ControlPressable, useTheme } from '@tivra-uikit';

type GenericSectionProps = {
  title: string;
  /** The current selection on the page that the row opens. */
  selectedItemDescription: string;
  isSelected?: boolean;
  onPress: () => void;
};

export function GenericSection({
  title,
  selectedItemDescription,
  isSelected = false,
  onPress,
}: GenericSectionProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={[styles.row, { backgroundColor: isSelected ? colors.grey800 : colors.grey100 }]}
    >
      <View flex={1}>
        <Text
          variant="bodyM1"
          weight="medium"
          numberOfLines={1}
          color={isSelected ? 'white' : 'grey800'}
        >
          {title}
        </Text>
        {selectedItemDescription !== '' && (
          <Text variant="bodyS1" numberOfLines={1} color={isSelected ? 'white' : 'grey700'}>
            {selectedItemDescription}
          </Text>
        )}
      </View>
      <Icon svg={chevronRightIcon} size={24} color={isSelected ? colors.white : colors.grey700} />
    </Pressable>
  );
}

type SelectableSectionProps = {
  title: string;
  isSelected: boolean;
  /** For mutually exclusive options. */
  isRadio?: boolean;
  onPress: () => void;
};

export function SelectableSection({
  title,
  isSelected,
  isRadio = false,
  onPress,
}: SelectableSectionProps) {
  const { colors } = useTheme();
  return (
    <ControlPressable
      role={isRadio ? 'radio' : 'checkbox'}
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.row, { backgroundColor: isSelected ? colors.grey800 : colors.grey100 }]}
    >
      <Text
        flex={1}
        variant="bodyM1"
        weight="medium"
        numberOfLines={1}
        color={isSelected ? 'white' : 'grey800'}
      >
        {title}
      </Text>
      {isSelected && <Icon svg={checkIcon} size={24} color={colors.white} />}
    </ControlPressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 12,
  },
});
