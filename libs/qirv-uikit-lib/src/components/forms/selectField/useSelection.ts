import { useEffect, useEffectEvent, useState } from 'react';
import { useController, type FieldValues, type UseControllerProps } from 'react-hook-form';

import { isSameItem } from './isSameItem';

export interface SelectionProps<Values extends FieldValues, Item> extends Omit<
  UseControllerProps<Values>,
  'disabled'
> {
  /** What the closed field shows for an item. */
  displayKeyLabel?: (item: Item) => string;
  /** Calls the form's `onChange` on mount and on every selection, even if the value is the same. */
  mustUpdateCurrentItem?: boolean;
}

/** The selected item and its label, read from the form so that they also follow a reset. */
export function useSelection<Values extends FieldValues, Item>({
  displayKeyLabel,
  mustUpdateCurrentItem = false,
  ...binding
}: SelectionProps<Values, Item>) {
  const { field } = useController(binding);
  const [rowLabel, setRowLabel] = useState<string>();
  const current: Item | undefined = field.value;
  const hasSelection = current !== undefined && current !== null && current !== '';

  const writeInitialValue = useEffectEvent(() => {
    if (mustUpdateCurrentItem && hasSelection) field.onChange(current);
  });
  useEffect(() => writeInitialValue(), []);

  function selectItem(item: unknown) {
    if (mustUpdateCurrentItem || !isSameItem(item, current)) field.onChange(item);
  }

  function label() {
    if (!hasSelection) return undefined;
    if (displayKeyLabel) return displayKeyLabel(current);
    return typeof current === 'string' ? current : rowLabel;
  }

  return { current, label: label(), selectItem, setRowLabel };
}
