import { createContext } from 'react';

/** Focused means that the menu is open. */
export const SelectInputContext = createContext({
  isFocused: false,
  setIsFocused: (_isFocused: boolean): void => {},
});
