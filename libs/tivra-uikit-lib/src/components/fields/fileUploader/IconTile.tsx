import type { ReactNode } from 'react';

import type { ColorName } from '../../../theme';
import { View } from '../../primitives/View';

/** The round background of the uploader's icons. */
export function IconTile({
  backgroundColor,
  children,
}: {
  backgroundColor: ColorName;
  children: ReactNode;
}) {
  return (
    <View
      padding="100"
      borderRadius="circle"
      backgroundColor={backgroundColor}
      alignItems="center"
      justifyContent="center"
    >
      {children}
    </View>
  );
}
