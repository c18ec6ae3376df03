import { Children, type ReactNode } from 'react';
import { PixelRatio } from 'react-native';

import { View } from '@qirv-uikit';

/** Text from which on two buttons no longer fit beside one another. */
const LARGE_TEXT = 1.3;

/** Two buttons of equal width side by side, or one above the other where the text is large. */
export function ButtonPair({ children }: { children: ReactNode }) {
  const isStacked = PixelRatio.getFontScale() > LARGE_TEXT;
  return (
    <View flexDirection={isStacked ? 'column' : 'row'} gap="150">
      {Children.map(children, (button) => (
        <View flex={isStacked ? undefined : 1}>{button}</View>
      ))}
    </View>
  );
}
