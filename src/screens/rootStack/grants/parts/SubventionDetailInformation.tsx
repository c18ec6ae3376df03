import type { ReactNode } from 'react';
import { View } from '@qirv-uikit';
import { SkiaShadow } from '@tivra-uikit';

/** A white card for what is good to know of a grant. */
export const SubventionDetailInformation = ({ children }: { children: ReactNode }) => (
  <SkiaShadow>
    <View padding="spacing150" borderRadius="radii200" backgroundColor="white">
      {children}
    </View>
  </SkiaShadow>
);
