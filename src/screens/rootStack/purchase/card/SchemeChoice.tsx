import type { SchemeItem } from '@/data/bankCards';
import { SelectInput } from '@tivra-uikit';

import { NewCardIcons } from './NewCardIcons';

interface SchemeChoiceProps {
  items: SchemeItem[];
  selectedIndex: number;
  onSelect: (index: number) => void;
  /** Shown while there is nothing to choose. */
  icon?: string;
}

/** Through which of its networks a card is charged; most have only one. */
export function SchemeChoice({ items, selectedIndex, onSelect, icon }: SchemeChoiceProps) {
  if (items.length < 2) return <NewCardIcons cardTypeIcon={items[0]?.icon ?? icon} />;
  return (
    <SelectInput
      size="small"
      containerStyle={{ alignSelf: 'center' }}
      selectInputItems={items}
      selectedIndex={[selectedIndex]}
      setSelectedIndex={([index]) => index !== undefined && onSelect(index)}
    />
  );
}
