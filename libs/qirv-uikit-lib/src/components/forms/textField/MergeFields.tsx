import type { ReactNode } from 'react';

import { View } from '../../primitives';
import { MergeFieldsContext } from './MergeFieldsContext';

const merged = { isMerged: true };

/** Joins the fields inside it, one under the other, into one block. */
export function MergeFields({ children }: { children: ReactNode }) {
  return (
    <View width="100%">
      <MergeFieldsContext value={merged}>{children}</MergeFieldsContext>
    </View>
  );
}
