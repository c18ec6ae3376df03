import { createContext } from 'react';

/** Between the first look and the app that loads beneath it. */
export const FirstLookContext = createContext<{
  isShown: boolean;
  /** Something else is there to see. A press on the first look goes on as this sign-in. */
  end: (signIn?: () => unknown) => void;
}>({ isShown: false, end: () => undefined });
