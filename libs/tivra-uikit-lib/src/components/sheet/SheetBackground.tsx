import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { View } from 'react-native';

import { useTheme } from '../../theme';

/** Replaces the library's background, which screen readers announce as a slider. */
export function SheetBackground({ style, pointerEvents }: BottomSheetBackgroundProps) {
  const { colors } = useTheme();
  return (
    <View
      pointerEvents={pointerEvents}
      style={[{ backgroundColor: colors.neutralBackgroundBase }, style]}
    />
  );
}
