import { createContext } from 'react';
import { makeMutable } from 'react-native-reanimated';

/** Nobody provides it: every reader shares the one cell, written from scroll handlers. */
export const ThemeContext = createContext({ isHeaderCollapsed: makeMutable(false) });
