import { Children, type ReactNode } from 'react';

import { View } from '@qirv-uikit';

/**
 * Two buttons of equal width side by side, the main one last. Where a label needs the room, they
 * stand one above the other, and the main one comes first.
 */
export function ButtonPair({ children }: { children: ReactNode }) {
  return (
    <View flexDirection="row" flexWrap="wrap-reverse" gap="150">
      {Children.map(children, (button) => (
        <View flexGrow={1} minWidth="45%" maxWidth="100%">
          {button}
        </View>
      ))}
    </View>
  );
}
