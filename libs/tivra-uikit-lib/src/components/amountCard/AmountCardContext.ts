import { createContext } from 'react';

/** What a card hands to the body inside it. */
export const AmountCardContext = createContext({ currency: '€', value: 0 });
