import { createContext, use, type Ref, type RefObject } from 'react';
import { View, type ViewProps, type ViewInstance } from 'react-native';

/** How many rows the list has at this moment. */
export const RowCount = createContext<RefObject<number>>({ current: 0 });

type ResultRowProps = ViewProps & { ref?: Ref<ViewInstance>; index: number };

/** Browsers report layout late: by then, the list may have shrunk and no longer know the row. */
export function ResultRow({ index, onLayout, ...row }: ResultRowProps) {
  const count = use(RowCount);
  return <View {...row} onLayout={(event) => index < count.current && onLayout?.(event)} />;
}
