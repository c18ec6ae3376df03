import { Children, type ReactNode } from 'react';

import { View } from '@qirv-uikit';

/** Two buttons of equal width side by side, or one above the other where a label needs the room. */
export function ButtonPair({ children }: { children: ReactNode }) {
  return (
    <View flexDirection="row" flexWrap="wrap" gap="150">
      {Children.map(children, (button) => (
        <View flexGrow={1} minWidth="45%" maxWidth="100%">
          {button}
        </View>
      ))}
    </View>
  );
}
