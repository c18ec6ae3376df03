import type { ReactNode } from 'react';

import { testIdPrefix } from '../../testIdPrefix';
import type { ColorName, TextVariant } from '../../theme';
import { Text, View } from '../primitives';

export interface WalletCardContentProps {
  title?: string;
  titleVariant?: TextVariant;
  titleColor?: ColorName;
  children?: ReactNode;
}

export function WalletCardContent({
  title,
  titleVariant = 'bodyPlumpMd',
  titleColor = 'neutralForegroundBase',
  children,
}: WalletCardContentProps) {
  return (
    <View
      testID={`${testIdPrefix}wallet-card-content`}
      backgroundColor="neutralBackgroundBase"
      padding="200"
      gap="50"
    >
      {Boolean(title) && (
        <Text
          testID={`${testIdPrefix}wallet-card-content-title`}
          variant={titleVariant}
          color={titleColor}
        >
          {title}
        </Text>
      )}
      {children}
    </View>
  );
}
