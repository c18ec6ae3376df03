import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { Assets } from '@/assets';
import { useLocalization } from '@/core/localization';
import type { PurchasedCard } from '@/data/purchasedCards';
import { CardBadge, LoadingPurchase, useScreenSpacing, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { isGreyedOut, type CardState } from './cardState';

export interface CardPictureProps {
  shop: PurchasedCard['shop'];
  state: CardState;
}

export function CardPicture({ shop, state }: CardPictureProps) {
  const { i18n } = useLocalization();
  const { colors, spacing } = useTheme();
  const { isLarge } = useScreenSpacing();
  const size = isLarge ? 112 : 88;
  const url = shop?.pictureOfferwallDesktopUrl;

  return (
    <View>
      <View
        width={size}
        height={size}
        overflow="hidden"
        borderWidth={1}
        borderColor="grey300"
        borderRadius="radii100"
        backgroundColor="white"
      >
        <Image
          source={url || Assets.DEFAULT_PLACEHOLDER_IMAGE}
          placeholder={Assets.DEFAULT_PLACEHOLDER_IMAGE}
          placeholderContentFit="cover"
          recyclingKey={url}
          contentFit="cover"
          style={styles.fill}
        />
        {isGreyedOut(state) && (
          <View style={[styles.overlay, { backgroundColor: colors.grey500 }]} testID="card-veil" />
        )}
        {state.isInProgress && (
          <View style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center">
            <View width={48} height={48} borderRadius="radii1000" backgroundColor="white">
              <LoadingPurchase progress={0.16} />
            </View>
          </View>
        )}
      </View>
      {state.isNew && (
        <CardBadge
          side="left"
          label={i18n.t('purchases.voucher.newLabel')}
          colors={[colors.poppy600]}
          top={spacing.spacing100}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  overlay: { ...StyleSheet.absoluteFill, opacity: 0.55 },
});
