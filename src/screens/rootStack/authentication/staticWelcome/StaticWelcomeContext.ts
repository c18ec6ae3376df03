import { createContext } from 'react';

/** Lets the app, which loads beneath the static welcome screen, dismiss it. */
export const StaticWelcomeContext = createContext<{
  isShown: boolean;
  /** Dismisses it. `signIn` runs if the user has already pressed its sign-in card. */
  dismiss: (signIn?: () => unknown) => void;
}>({ isShown: false, dismiss: () => undefined });
