import { createContext } from 'react';

/** State shared by the screens of the stack. */
export const CardActivationStackContext = createContext({
  /** The meal card's PIN. Stored nowhere else, so it is gone once the stack unmounts. */
  pin: '',
  setPin: (_pin: string) => {},
  /** Whether the user has tried to scan the card, successfully or not. */
  isFromScan: false,
  setIsFromScan: (_isFromScan: boolean) => {},
});
