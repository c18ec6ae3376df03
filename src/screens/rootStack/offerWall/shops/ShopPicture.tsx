import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { Assets } from '@/assets';
import { useLocalization } from '@/core/localization';
import type { SchemaType } from '@/graphql/schemaTypes';
import { getFontFamily, Text, View } from '@qirv-uikit/components/primitives';
import { useTheme } from '@tivra-uikit/theme';

import { OfferWallBadge } from './OfferWallBadge';
import { getBadgeLabel, getStateKey } from './tileTexts';

export interface ShopPictureProps {
  item: SchemaType<'OfferWallShop'>;
  /** The picture is there, or will not come. */
  onSettled: () => void;
}

export function ShopPicture({ item, onSettled }: ShopPictureProps) {
  const { i18n } = useLocalization();
  const { fontFamily } = useTheme();
  const badge = getBadgeLabel(item);
  const stateKey = getStateKey(item.shop?.soldOutType);
  const address = item.shop?.pictureBlockMobileUrl;

  return (
    <View width="100%" aspectRatio={2} overflow="hidden" backgroundColor="grey500">
      <Image
        source={address || Assets.DEFAULT_PLACEHOLDER_IMAGE}
        recyclingKey={address}
        contentFit="cover"
        onLoad={onSettled}
        onError={onSettled}
        style={styles.picture}
      />
      {stateKey && (
        <View style={styles.veil}>
          <View
            alignSelf="flex-start"
            marginBottom="spacing100"
            paddingHorizontal="spacing100"
            paddingVertical="spacing50"
            backgroundColor="grey500"
          >
            <Text
              variant="bodyS2"
              color="white"
              {...getFontFamily(fontFamily.robotoCondensed, 'bold')}
            >
              {i18n.t(stateKey).toUpperCase()}
            </Text>
          </View>
        </View>
      )}
      {badge && <OfferWallBadge label={badge} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // A little larger than its box, so that no seam shows at the edges.
  picture: { ...StyleSheet.absoluteFill, transform: [{ scale: 1.02 }] },
  veil: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
});
