import type { ReactNode } from 'react';

import { Text, View } from '@qirv-uikit';

/** One state of a component, with a caption. */
export function Case({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View marginBottom="spacing150">
      <Text variant="captionM1" color="grey600" marginBottom="spacing50">
        {name}
      </Text>
      {children}
    </View>
  );
}
