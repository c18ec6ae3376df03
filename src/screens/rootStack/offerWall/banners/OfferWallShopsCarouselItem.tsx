import { Image } from 'expo-image';
import { Pressable, StyleSheet } from 'react-native';

import type { OfferWallBanner } from '@/data/shops';
import { useScreenSpacing, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

export const BANNER_WIDTH = 280;
const BANNER_HEIGHT = 160;

export interface OfferWallShopsCarouselItemProps {
  item: OfferWallBanner;
  /** Name of the shop or category that the banner opens. Ads have none. */
  target?: string | null;
  index: number;
  maxLength: number;
  onPress: () => void;
}

export function OfferWallShopsCarouselItem({
  item,
  target,
  index,
  maxLength,
  onPress,
}: OfferWallShopsCarouselItemProps) {
  const { margin } = useScreenSpacing();
  const { borderRadii, spacing } = useTheme();
  return (
    <View
      testID="tivra-component-carouselShopItem"
      width={BANNER_WIDTH}
      height={BANNER_HEIGHT}
      overflow="hidden"
      borderRadius="default"
      backgroundColor="grey200"
      style={{
        marginLeft: index === 0 ? margin : 0,
        marginRight: index === maxLength - 1 ? margin : spacing.spacing200,
      }}
    >
      <Pressable
        {...(target
          ? { role: 'button', 'aria-label': target }
          : { accessible: false, tabIndex: -1 })}
        onPress={onPress}
        style={styles.fill}
      >
        <Image
          testID="tivra-component-carouselShopItem-image"
          source={item.imageUrl}
          // In a browser, dragging scrolls the list instead of dragging the image.
          draggable={false}
          style={[styles.fill, { borderRadius: borderRadii.default }]}
        />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
