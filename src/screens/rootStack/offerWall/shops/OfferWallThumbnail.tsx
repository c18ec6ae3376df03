import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { memo, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { track } from '@/core/analytics';
import { useTranslationApi } from '@/core/localization';
import type { OfferWallShop } from '@/data/shops';
import type { Endowment } from '@/data/wallets';
import { getFontFamily, useScreenSpacing } from '@qirv-uikit';
import { Theme, useTransition } from '@tivra-uikit';

import { OfferWallTag } from './OfferWallTag';
import { ShopPicture } from './ShopPicture';
import type { EndowmentStackParams } from '../routes';

export interface OfferWallThumbnailProps {
  item: OfferWallShop;
  endowment?: Endowment;
  /** Position in the displayed list. */
  index: number;
}

/**
 * A shop in the catalogue, which fades in once its image is ready. Uses plain React Native
 * components and static styles for performance: thousands can go by in one scroll.
 */
export const OfferWallThumbnail = memo(function OfferWallThumbnail({
  item,
  endowment,
  index,
}: OfferWallThumbnailProps) {
  const { margin } = useScreenSpacing();
  const translate = useTranslationApi();
  const navigation = useNavigation<NativeStackNavigationProp<EndowmentStackParams>>();
  const fade = useTransition(100, 'opacity');
  const { discountRatio, shop } = item;

  // The list recycles its rows: track readiness per image, not per row.
  const picture = shop.pictureBlockMobileUrl ?? '';
  const [settledPicture, setSettledPicture] = useState<string>();
  const imageIsReady = settledPicture === picture;

  const description = translate(shop.logoDescriptions)?.text;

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
        walletId: String(endowment?.wallet.id),
      }),
    );
  }

  return (
    <Animated.View style={[{ marginHorizontal: margin, opacity: imageIsReady ? 1 : 0 }, fade]}>
      <Pressable
        testID={`tivra-offerwall-thumbnail-${shop.id}`}
        role="button"
        onPress={openShop}
        style={styles.tile}
      >
        <ShopPicture item={item} onSettled={() => setSettledPicture(picture)} />
        <View style={styles.texts}>
          <Text style={styles.name}>{shop.name}</Text>
          {!!description && <Text style={styles.description}>{description}</Text>}
          {(shop.favorite || shop.novelty) && (
            <View style={styles.tags}>
              {shop.favorite && <OfferWallTag type="FAVORITE" />}
              {shop.novelty && <OfferWallTag type="NOVELTY" />}
            </View>
          )}
        </View>
      </Pressable>
    </Animated.View>
  );
});

const { borderRadii, colors, fontSize, lineHeight, spacing } = Theme;

const text = { fontSize: fontSize.fontSize100, lineHeight: lineHeight.lineHeight100 };

const styles = StyleSheet.create({
  tile: { borderRadius: borderRadii.radii100, overflow: 'hidden' },
  texts: { padding: spacing.spacing150, backgroundColor: colors.white },
  name: { ...text, color: colors.grey800, ...getFontFamily('Inter', 'bold') },
  description: { ...text, color: colors.grey700, ...getFontFamily('Inter', 'regular') },
  tags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.spacing50,
    marginTop: spacing.spacing100,
  },
});
