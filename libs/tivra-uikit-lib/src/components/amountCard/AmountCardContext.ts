import { createContext } from 'react';

/** Passes a card's amount to its custom content. */
export const AmountCardContext = createContext<{ currency: string; value: number; text?: string }>({
  currency: '€',
  value: 0,
});
