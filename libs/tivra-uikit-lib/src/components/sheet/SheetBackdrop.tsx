import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useContext } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { ControlLabelsContext } from '../../ControlLabelsContext';

interface SheetBackdropProps extends BottomSheetBackdropProps {
  onPress: () => void;
}

/** Dims the screen as the sheet rises. */
export function SheetBackdrop({ animatedIndex, style, onPress }: SheetBackdropProps) {
  const { close } = useContext(ControlLabelsContext);
  const dim = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [-1, 0], [0, 1], 'clamp'),
  }));
  return (
    <Animated.View style={[style, styles.dim, dim]}>
      <Pressable
        role="button"
        aria-label={close}
        tabIndex={-1}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
