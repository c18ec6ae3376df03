import { createContext } from 'react';

import { ORIENTATION_CARD } from './cardKinds';

/** Shares a card's state with the components inside it. */
export const SelectCardContext = createContext({
  onChange: () => {},
  isSelected: false,
  isDisabled: false,
  orientation: ORIENTATION_CARD.PORTRAIT,
});
