import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';

import { View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

export interface CodeBarFrameProps {
  /** Keeps the place of a barcode that is on its way, above the codes. */
  isLoading?: boolean;
  children?: ReactNode;
}

/** The white card on which a till finds the codes. */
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
