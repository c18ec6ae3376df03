import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';

import { testIdPrefix } from '../../testIdPrefix';
import { greyscale } from '../../utils/greyscale';
import { View } from '../primitives';
import { CoverArt } from './CoverArt';
import type { CoverPicture } from './CoverPicture';

const HEIGHT = 82;

interface WalletCardCoverProps {
  svg?: CoverPicture;
  imageSrc?: ImageSourcePropType;
  isDisabled: boolean;
}

export function WalletCardCover({ svg, imageSrc, isDisabled }: WalletCardCoverProps) {
  if (!svg && !imageSrc) return null;
  return (
    <View
      testID={`${testIdPrefix}wallet-card-cover`}
      width="100%"
      height={HEIGHT}
      overflow="hidden"
    >
      {svg ? (
        <CoverArt markup={isDisabled ? greyscale(svg.markup) : svg.markup} />
      ) : (
        <Image source={imageSrc} resizeMode="cover" style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}
