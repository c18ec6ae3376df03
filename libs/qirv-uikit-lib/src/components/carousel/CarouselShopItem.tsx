import { Image } from 'expo-image';
import { Pressable, type PressableProps } from 'react-native';

import { sparkleIcon } from '../../icons';
import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { Icon } from '../icon';
import { View } from '../primitives';

const HEIGHT = 140;

export interface CarouselShopItemProps extends Omit<PressableProps, 'children'> {
  imageUrl?: string;
}

/** A shop's picture, or its placeholder. */
export function CarouselShopItem({ imageUrl, ...rest }: CarouselShopItemProps) {
  const { colors, radii } = useTheme();
  return (
    <Pressable role="button" testID={testId('carouselShopItem-pressable')} {...rest}>
      {imageUrl ? (
        <Image
          source={imageUrl}
          contentFit="contain"
          style={{ width: '100%', height: HEIGHT, borderRadius: radii.radii100 }}
        />
      ) : (
        <View
          width="100%"
          height={HEIGHT}
          alignItems="center"
          justifyContent="center"
          backgroundColor="grey100"
          borderRadius="radii100"
        >
          <Icon svg={sparkleIcon} size={32} color={colors.grey200} />
        </View>
      )}
    </Pressable>
  );
}
