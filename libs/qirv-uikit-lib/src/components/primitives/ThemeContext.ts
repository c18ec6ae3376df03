import { createContext } from 'react';
import { makeMutable } from 'react-native-reanimated';

/** Has no provider: all consumers share this mutable value, which scroll handlers update. */
export const ThemeContext = createContext({ isHeaderCollapsed: makeMutable(false) });
