import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { Backdrop } from './Backdrop';

interface SheetBackdropProps extends BottomSheetBackdropProps {
  onPress: () => void;
}

/** Dims the screen as the sheet rises. */
export function SheetBackdrop({ animatedIndex, style, onPress }: SheetBackdropProps) {
  const dim = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [-1, 0], [0, 1], 'clamp'),
  }));
  return <Backdrop style={[style, dim]} onPress={onPress} />;
}
