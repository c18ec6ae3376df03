import { createContext } from 'react';

/** Between the first look and the app that loads beneath it. */
export const FirstLookContext = createContext<{
  isShown: boolean;
  /** The welcome screen itself is there. Tells whether the sign-in was asked for meanwhile. */
  end: () => boolean;
}>({ isShown: false, end: () => false });
