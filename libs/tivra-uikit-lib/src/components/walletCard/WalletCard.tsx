import type { ImageSourcePropType } from 'react-native';

import { testIdPrefix } from '../../testIdPrefix';
import { Card, type CardProps } from '../card';
import { shadowStyle } from '../shadow/shadowStyle';
import type { CoverPicture } from './CoverPicture';
import { WalletCardCover } from './WalletCardCover';

export interface WalletCardProps extends Omit<CardProps, 'variant'> {
  svg?: CoverPicture;
  /** Used only without `svg`. */
  imageSrc?: ImageSourcePropType;
  /** Greys the cover; the card can still be pressed. */
  isDisabled?: boolean;
}

/** Card of a wallet, grant or meal card, with a wide cover picture. */
export function WalletCard({
  svg,
  imageSrc,
  isDisabled = false,
  style,
  children,
  ...rest
}: WalletCardProps) {
  return (
    <Card
      variant="walletCard"
      testID={`${testIdPrefix}wallet-card`}
      style={[!isDisabled && shadowStyle('minimum'), style]}
      {...rest}
    >
      <WalletCardCover svg={svg} imageSrc={imageSrc} isDisabled={isDisabled} />
      {children}
    </Card>
  );
}
