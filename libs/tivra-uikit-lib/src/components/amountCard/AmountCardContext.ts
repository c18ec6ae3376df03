import { createContext } from 'react';

/** What a card hands to the body inside it. */
export const AmountCardContext = createContext<{ currency: string; value: number; text?: string }>({
  currency: '€',
  value: 0,
});
