import { createContext } from 'react';

/** Lets the app, which loads beneath the first look, dismiss it. */
export const StaticWelcomeContext = createContext<{
  isShown: boolean;
  /** Dismisses the first look. `signIn` runs if the user has already pressed its sign-in card. */
  end: (signIn?: () => unknown) => void;
}>({ isShown: false, end: () => undefined });
