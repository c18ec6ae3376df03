import type { SchemeItem } from '@/data/bankCards';
import { SelectInput } from '@tivra-uikit';

import { NewCardIcons } from './NewCardIcons';

interface SchemeChoiceProps {
  items: SchemeItem[];
  selectedIndex: number;
  onSelect: (index: number) => void;
  /** Fallback while the card's schemes are unknown. */
  icon?: string;
}

/** Picks the scheme a card is charged through. Most cards have only one, shown as an icon. */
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
