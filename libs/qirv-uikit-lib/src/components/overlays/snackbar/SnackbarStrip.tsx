import { createContext, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { testId } from '../../../testId';

/** The width that bars have to themselves: in a browser the app is narrower than the window. */
export const StripWidthContext = createContext<number | undefined>(undefined);

/** A line without height along one edge of the app, on which the bars stand. */
export function SnackbarStrip({ edge, children }: { edge: 'top' | 'bottom'; children: ReactNode }) {
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  return (
    <View
      pointerEvents="box-none"
      testID={testId('snackbars-container')}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.strip, styles[edge]]}
    >
      <StripWidthContext value={width}>{children}</StripWidthContext>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0, height: 0, zIndex: 100 },
  top: { top: 0 },
  bottom: { bottom: 0 },
});
