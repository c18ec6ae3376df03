import type { ReactNode } from 'react';

import { testIdPrefix } from '../../testIdPrefix';
import { Text, View } from '../primitives';
import { WalletCardContent, type WalletCardContentProps } from './WalletCardContent';

export interface WalletCardContentDefaultProps extends Omit<WalletCardContentProps, 'children'> {
  /** Usually an amount. */
  subTitle?: string;
  description?: string;
  label?: string;
  /** Replaces the label. */
  tag?: ReactNode;
}

const testId = `${testIdPrefix}wallet-card-content`;

export function WalletCardContentDefault({
  subTitle,
  description,
  label,
  tag,
  ...rest
}: WalletCardContentDefaultProps) {
  return (
    <WalletCardContent {...rest}>
      {Boolean(subTitle) && (
        <Text
          testID={`${testId}-subtitle`}
          variant="headingSm"
          numberOfLines={1}
          ellipsizeMode="tail"
        >
          {subTitle}
        </Text>
      )}
      {Boolean(description) && (
        <Text
          testID={`${testId}-description`}
          variant="bodyNormalSm"
          color="neutralForegroundPowerful"
        >
          {description}
        </Text>
      )}
      {Boolean(tag || label) && (
        <View paddingTop="200">
          {tag || (
            <Text
              testID={`${testId}-label`}
              variant="bodyNormalSm"
              color="neutralForegroundPowerful"
            >
              {label}
            </Text>
          )}
        </View>
      )}
    </WalletCardContent>
  );
}
