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

const noop = () => {};

/** Ties the rows of a list to the field that opened it. */
export const SelectFieldContext = createContext<SelectFieldContextValue>({
  disable: false,
  setItemLabel: noop,
  setCurrentItem: noop,
  setDisable: noop,
  onItemPress: noop,
});
