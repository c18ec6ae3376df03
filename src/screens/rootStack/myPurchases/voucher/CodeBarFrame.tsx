import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';

import { View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

export interface CodeBarFrameProps {
  /** Reserves space above the codes while the barcode is loading. */
  isLoading?: boolean;
  children?: ReactNode;
}

/** The white card around the barcode and the codes. */
export function CodeBarFrame({ isLoading = false, children }: CodeBarFrameProps) {
  const { colors } = useTheme();
  return (
    <View
      padding="spacing200"
      borderWidth={1}
      borderColor="grey300"
      borderRadius="radii200"
      backgroundColor="white"
      justifyContent="center"
      minHeight={isLoading ? 240 : undefined}
    >
      {isLoading && <ActivityIndicator color={colors.grey800} style={{ flex: 1 }} />}
      {children}
    </View>
  );
}
