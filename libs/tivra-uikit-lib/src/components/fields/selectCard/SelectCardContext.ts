import { createContext } from 'react';

import { ORIENTATION_CARD } from './cardKinds';

/** What the parts inside a card know of it. */
export const SelectCardContext = createContext({
  onChange: () => {},
  isSelected: false,
  isDisabled: false,
  orientation: ORIENTATION_CARD.PORTRAIT,
});
