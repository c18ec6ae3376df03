import { Image } from 'expo-image';
import { Pressable, useWindowDimensions, View } from 'react-native';

import { testId } from '../../testId';

export interface CarouselOfferWallItemProps {
  imageUrl: string;
  /** The text in the image, for screen readers. */
  'aria-label'?: string;
  onPress?: () => void;
}

/** Full-width banner image. */
export function CarouselOfferWallItem({
  imageUrl,
  'aria-label': label,
  onPress,
}: CarouselOfferWallItemProps) {
  const { width } = useWindowDimensions();
  return (
    <Pressable
      role="button"
      aria-label={label}
      testID={testId('carouselOfferWallItem-pressable')}
      onPress={onPress}
      style={{ width }}
    >
      <View style={{ width, alignItems: 'center', justifyContent: 'center' }}>
        <Image
          source={imageUrl}
          contentFit="contain"
          style={{ width: '100%', height: (width * 9) / 16 }}
        />
      </View>
    </Pressable>
  );
}
