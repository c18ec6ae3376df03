import { useLayoutEffect, useRef, type Ref } from 'react';
import { View, type ViewProps } from 'react-native';

/** Browsers measure a row a moment later; by then a shorter list may not know it any more. */
export function ResultRow({ onLayout, ...row }: ViewProps & { ref?: Ref<View> }) {
  const isThere = useRef(false);

  useLayoutEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);

  return (
    <View
      {...row}
      onLayout={(event) => {
        if (isThere.current) onLayout?.(event);
      }}
    />
  );
}
