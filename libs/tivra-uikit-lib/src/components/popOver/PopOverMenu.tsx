import type { ReactNode } from 'react';

import { View } from '../primitives';

/** What a pop-over with actions shows: a `PopOverItem` for each. */
export function PopOverMenu({ testID, children }: { testID?: string; children: ReactNode }) {
  return (
    <View testID={testID} role="menu" gap="50">
      {children}
    </View>
  );
}
