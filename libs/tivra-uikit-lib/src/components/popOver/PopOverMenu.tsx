import type { ReactNode } from 'react';

import { View } from '../primitives';

/** A menu of `PopOverItem`s, to use as the `content` of a pop-over. */
export function PopOverMenu({ testID, children }: { testID?: string; children: ReactNode }) {
  return (
    <View testID={testID} role="menu" gap="50">
      {children}
    </View>
  );
}
