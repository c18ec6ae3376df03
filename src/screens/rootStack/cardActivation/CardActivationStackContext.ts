import { createContext } from 'react';

/** What the screens of the stack tell each other. */
export const CardActivationStackContext = createContext({
  /** The meal card's PIN: it is kept nowhere else, and gone with the stack. */
  pin: '',
  setPin: (_pin: string) => {},
});
