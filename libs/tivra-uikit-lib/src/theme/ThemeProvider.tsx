import { ThemeProvider as StyleProvider } from '@shopify/restyle';
import { type ReactNode, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { TextSizeContext, useSystemFontScale } from '../utils/largerText';
import { Theme } from './Theme';
import { ThemeContext } from './ThemeContext';

/** Provides the theme and the text size. The theme's name in the context doesn't affect styles. */
export function ThemeProvider({ children }: { children?: ReactNode }) {
  const [theme, setDefaultTheme] = useState('Tivra');
  const fontScale = useSystemFontScale();
  const { width } = useWindowDimensions();
  return (
    <ThemeContext value={{ theme, setDefaultTheme }}>
      <TextSizeContext value={{ fontScale, width }}>
        <StyleProvider theme={Theme}>{children}</StyleProvider>
      </TextSizeContext>
    </ThemeContext>
  );
}
