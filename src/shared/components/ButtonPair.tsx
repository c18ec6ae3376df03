import { Children, type ReactNode } from 'react';

import { View } from '@qirv-uikit';

/**
 * Two buttons of equal width, the primary one last. If a label needs more room they stack, with the
 * primary one on top.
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
