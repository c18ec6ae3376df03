import { ThemeProvider as StyleProvider } from '@shopify/restyle';
import { type ReactNode, useState } from 'react';

import { TextGrowthContext, useGrowthOfPhone } from '../utils/largerText';
import { Theme } from './Theme';
import { ThemeContext } from './ThemeContext';

/** Hands the theme to everything inside; the name tells readers which one, and styles nothing. */
export function ThemeProvider({ children }: { children?: ReactNode }) {
  const [theme, setDefaultTheme] = useState('Tivra');
  return (
    <ThemeContext value={{ theme, setDefaultTheme }}>
      <TextGrowthContext value={useGrowthOfPhone()}>
        <StyleProvider theme={Theme}>{children}</StyleProvider>
      </TextGrowthContext>
    </ThemeContext>
  );
}
