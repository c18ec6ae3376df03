import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { Assets } from '@/assets';
import { useLocalization } from '@/core/localization';
import { isActivated, type PurchasedCard } from '@/data/purchasedCards';
import { CardType } from '@/graphql/schema';
import { formatMoney } from '@/shared/format';
import { Text, View } from '@qirv-uikit/components/primitives';
import { ThumbnailBadge } from '@qirv-uikit/components/thumbnail';
import { useTheme } from '@tivra-uikit/theme';

import { useProductName } from '../useProductName';

const isInUse = (card: PurchasedCard) =>
  card.type === CardType.Physical || (card.type === CardType.Multi && isActivated(card));

/** Whose card it is and what it is worth, in white on a dark ground. */
export function CardSummary({ card }: { card: PurchasedCard }) {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const productName = useProductName(card);
  return (
    <View flexDirection="row" alignItems="center" gap="spacing200">
      <Image
        source={card.shop?.pictureOfferwallDesktopUrl || Assets.DEFAULT_PLACEHOLDER_IMAGE}
        contentFit="cover"
        style={styles.picture}
      />
      <View flex={1}>
        <View flexDirection="row" alignItems="center" gap="spacing100">
          <Text
            role="heading"
            variant="headingL"
            color="white"
            numberOfLines={3}
            ellipsizeMode="tail"
            style={styles.name}
          >
            {card.shop?.name}
          </Text>
          {isInUse(card) && (
            <ThumbnailBadge
              label={i18n.t('purchaseTabDetail.thumbnailBadgeLabel')}
              labelStyle={{ color: colors.white }}
              style={{ backgroundColor: colors.green700, boxShadow: 'none' }}
            />
          )}
        </View>
        <Text variant="bodyL" color="white">
          {[productName, formatMoney(card.price)].filter(Boolean).join(' • ')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: 64, height: 64, borderRadius: 12 },
  name: { flexShrink: 1 },
});
