import { Children, type ReactNode } from 'react';

import { View } from '@qirv-uikit';
import { isTextLarge } from '@tivra-uikit';

/** Two buttons of equal width side by side, or one above the other where the text is large. */
export function ButtonPair({ children }: { children: ReactNode }) {
  const isStacked = isTextLarge();
  return (
    <View flexDirection={isStacked ? 'column' : 'row'} gap="150">
      {Children.map(children, (button) => (
        <View flex={isStacked ? undefined : 1}>{button}</View>
      ))}
    </View>
  );
}
