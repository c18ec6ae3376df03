import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { Assets } from '@/assets';
import { useLocalization } from '@/core/localization';
import type { OfferWallShop } from '@/data/shops';
import { getFontFamily } from '@qirv-uikit';
import { Theme } from '@tivra-uikit';

import { OfferWallBadge } from './OfferWallBadge';
import { getBadgeLabel, getStateKey } from './tileTexts';

export interface ShopPictureProps {
  item: OfferWallShop;
  /** The image has loaded or failed. */
  onSettled: () => void;
}

export function ShopPicture({ item, onSettled }: ShopPictureProps) {
  const { i18n } = useLocalization();
  const badge = getBadgeLabel(item);
  const stateKey = getStateKey(item.shop.soldOutType);
  const url = item.shop.pictureBlockMobileUrl;

  return (
    <View style={styles.frame}>
      <View style={styles.background} />
      <Image
        source={url || Assets.DEFAULT_PLACEHOLDER_IMAGE}
        recyclingKey={url}
        contentFit="cover"
        // In a browser, dragging scrolls the list instead of dragging the image.
        draggable={false}
        onLoad={onSettled}
        onError={onSettled}
        style={styles.picture}
      />
      {stateKey && (
        <View style={styles.overlay}>
          <View style={styles.state}>
            <Text style={styles.stateText}>{i18n.t(stateKey).toUpperCase()}</Text>
          </View>
        </View>
      )}
      {badge && <OfferWallBadge label={badge} />}
    </View>
  );
}

const { colors, fontFamily, spacing, textVariants } = Theme;

const styles = StyleSheet.create({
  frame: { width: '100%', aspectRatio: 2, overflow: 'hidden' },
  // Background for missing images. Inset, or it would darken the rounded corners of loaded ones.
  background: { position: 'absolute', inset: 1, backgroundColor: colors.grey500 },
  // A little larger than its box, so that no seam shows at the edges.
  picture: { ...StyleSheet.absoluteFill, transform: [{ scale: 1.02 }] },
  overlay: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  state: {
    alignSelf: 'flex-start',
    marginBottom: spacing.spacing100,
    paddingHorizontal: spacing.spacing100,
    paddingVertical: spacing.spacing50,
    backgroundColor: colors.grey500,
  },
  stateText: {
    ...textVariants.bodyS2,
    color: colors.white,
    ...getFontFamily(fontFamily.robotoCondensed, 'bold'),
  },
});
