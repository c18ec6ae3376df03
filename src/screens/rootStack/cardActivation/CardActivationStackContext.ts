import { createContext } from 'react';

/** What the screens of the stack tell each other. */
export const CardActivationStackContext = createContext({
  /** The meal card's PIN: it is kept nowhere else, and gone with the stack. */
  pin: '',
  setPin: (_pin: string) => {},
  /** The camera has been tried, whether or not it has read the card. */
  isFromScan: false,
  setIsFromScan: (_isFromScan: boolean) => {},
});
