import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { memo, useState } from 'react';
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';

import { track } from '@/core/analytics';
import { useTranslationApi } from '@/core/localization';
import type { SchemaType } from '@/graphql/schemaTypes';
import type { EndowmentStackParams } from '@/shared/routes';
import { getFontFamily, Text, useScreenSpacing, View } from '@qirv-uikit/components/primitives';
import { useTheme } from '@tivra-uikit/theme';
import { useTransition } from '@tivra-uikit/components/motion/useTransition';

import { OfferWallTag } from './OfferWallTag';
import { ShopPicture } from './ShopPicture';

export interface OfferWallThumbnailProps {
  item: SchemaType<'OfferWallShop'>;
  endowment?: SchemaType<'Endowment'>;
  /** The place in the list as it is shown. */
  index: number;
}

/** One shop of the catalogue. It appears with its picture. */
export const OfferWallThumbnail = memo(function OfferWallThumbnail({
  item,
  endowment,
  index,
}: OfferWallThumbnailProps) {
  const { borderRadii, fontFamily, fontSize, lineHeight } = useTheme();
  const { margin } = useScreenSpacing();
  const translate = useTranslationApi();
  const navigation = useNavigation<NativeStackNavigationProp<EndowmentStackParams>>();
  const fade = useTransition(100, 'opacity');
  const { discountRatio } = item;
  const shop = item.shop ?? {};

  // The list hands its rows from one shop to the next: readiness belongs to a picture, not a row.
  const picture = shop.pictureBlockMobileUrl ?? '';
  const [settledPicture, setSettledPicture] = useState<string>();
  const imageIsReady = settledPicture === picture;

  const description = translate(shop.logoDescriptions)?.text;
  const text = { fontSize: fontSize.fontSize100, lineHeight: lineHeight.lineHeight100 };

  function openShop() {
    void track('thumbnailClicked', {
      position: index,
      shop_id: shop.id,
      shop_name: shop.name,
      discount_amount: discountRatio,
    });
    requestAnimationFrame(() =>
      navigation.navigate('Shop', {
        shopId: String(shop.id),
        discountRatio: discountRatio ?? undefined,
        walletId: String(endowment?.wallet?.id),
      }),
    );
  }

  return (
    <Animated.View style={[{ marginHorizontal: margin, opacity: imageIsReady ? 1 : 0 }, fade]}>
      <Pressable
        testID={`tivra-offerwall-thumbnail-${shop.id}`}
        role="button"
        onPress={openShop}
        style={{ borderRadius: borderRadii.radii100, overflow: 'hidden' }}
      >
        <ShopPicture item={item} onSettled={() => setSettledPicture(picture)} />
        <View padding="spacing150" backgroundColor="white">
          {!!shop.name && (
            <Text color="grey800" {...text} {...getFontFamily(fontFamily.inter, 'bold')}>
              {shop.name}
            </Text>
          )}
          {!!description && (
            <Text color="grey700" {...text} {...getFontFamily(fontFamily.inter, 'regular')}>
              {description}
            </Text>
          )}
          {(shop.favorite || shop.novelty) && (
            <View flexDirection="row" flexWrap="wrap" gap="spacing50" marginTop="spacing100">
              {shop.favorite && <OfferWallTag type="FAVORITE" />}
              {shop.novelty && <OfferWallTag type="NOVELTY" />}
            </View>
          )}
        </View>
      </Pressable>
    </Animated.View>
  );
});
