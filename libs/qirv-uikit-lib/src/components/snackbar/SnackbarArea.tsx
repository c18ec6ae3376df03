import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { testId } from '../../testId';
import { useKeyboardHeight } from './useKeyboardHeight';

/**
 * Spans the app, and lets presses through. On Android, a press on a snackbar outside its parent's
 * bounds would also reach the view below it.
 */
export function SnackbarArea({ children }: { children: ReactNode }) {
  // Stay above the keyboard: most errors are about a form being filled in.
  const bottom = useKeyboardHeight();
  return (
    <View
      pointerEvents="box-none"
      testID={testId('snackbars-container')}
      style={[styles.area, { bottom }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, zIndex: 100 },
});
