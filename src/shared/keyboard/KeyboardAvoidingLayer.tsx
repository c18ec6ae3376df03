import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { layer, revealFocusedInput, shift } from './avoidKeyboard';

/** Wraps the app's screens, and moves them up if the focused one asks to avoid the keyboard. */
export function KeyboardAvoidingLayer({ children }: PropsWithChildren) {
  const position = useAnimatedStyle(() => ({ top: -shift.get() }));
  return (
    <Animated.View ref={layer} style={[styles.layer, position]} onFocus={revealFocusedInput}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
