import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { View } from 'react-native';

import { useTheme } from '../../theme';

/** The library's own calls itself a slider. */
export function SheetBackground({ style, pointerEvents }: BottomSheetBackgroundProps) {
  const { colors } = useTheme();
  return (
    <View
      pointerEvents={pointerEvents}
      style={[{ backgroundColor: colors.neutralBackgroundBase }, style]}
    />
  );
}
