import { createContext } from 'react';

interface SelectFieldContextValue {
  itemLabel?: string;
  currentItem?: unknown;
  disable: boolean;
  setItemLabel: (label: string) => void;
  setCurrentItem: (item: unknown) => void;
  setDisable: (disable: boolean) => void;
  /** Closes the list. */
  onItemPress: () => void;
}

const nothing = () => {};

/** Ties the rows of a list to the field that opened it. */
export const SelectFieldContext = createContext<SelectFieldContextValue>({
  disable: false,
  setItemLabel: nothing,
  setCurrentItem: nothing,
  setDisable: nothing,
  onItemPress: nothing,
});
