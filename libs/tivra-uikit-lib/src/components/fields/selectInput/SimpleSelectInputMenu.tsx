import { ScrollView } from 'react-native';

import { testIdPrefix } from '../../../testIdPrefix';
import { View } from '../../primitives/View';
import type { SelectInputItem } from './SelectInputItem';
import { SimpleSelectInputItem } from './SimpleSelectInputItem';

export interface SimpleSelectInputMenuProps {
  isMultiple: boolean;
  selectedIndex?: number[] | null;
  selectInputItems: SelectInputItem[];
  onItemPress: (index: number) => void;
}

export function SimpleSelectInputMenu({
  isMultiple,
  selectedIndex,
  selectInputItems,
  onItemPress,
}: SimpleSelectInputMenuProps) {
  return (
    <View
      testID={`${testIdPrefix}simple-select-input-menu`}
      backgroundColor="neutralBackgroundBase"
      gap="50"
      maxHeight={232}
    >
      <ScrollView alwaysBounceVertical={false} role={isMultiple ? 'group' : 'radiogroup'}>
        {selectInputItems.map(({ label, caption, icon, iconColor }, index) => (
          <SimpleSelectInputItem
            key={`${label}_${index}`}
            {...{ label, caption, icon, iconColor, isMultiple }}
            isSelected={selectedIndex?.includes(index) ?? false}
            onItemPress={() => onItemPress(index)}
          />
        ))}
      </ScrollView>
    </View>
  );
}
