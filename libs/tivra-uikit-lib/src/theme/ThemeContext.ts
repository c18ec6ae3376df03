import { createContext } from 'react';

export type ThemeContextValue = {
  theme: string;
  setDefaultTheme: (name: string) => void;
};

export const ThemeContext = createContext<ThemeContextValue>({
  theme: 'Tivra',
  setDefaultTheme: () => {},
});
