import { createContext, use, type Ref, type RefObject } from 'react';
import { View, type ViewProps, type ViewInstance } from 'react-native';

/** The list's current number of rows. */
export const RowCount = createContext<RefObject<number>>({ current: 0 });

type ResultRowProps = ViewProps & { ref?: Ref<ViewInstance>; index: number };

/** Browsers report layout late: by then, the list may have shrunk and no longer have this row. */
export function ResultRow({ index, onLayout, ...row }: ResultRowProps) {
  const count = use(RowCount);
  return <View {...row} onLayout={(event) => index < count.current && onLayout?.(event)} />;
}
