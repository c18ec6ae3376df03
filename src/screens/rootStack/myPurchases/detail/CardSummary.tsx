import { StyleSheet } from 'react-native';

import { useLocalization } from '@/core/localization';
import { isActivated, type PurchasedCard } from '@/data/purchasedCards';
import { CardType } from '@/graphql/schema';
import { formatMoney } from '@/shared/format';
import { Text, ThumbnailBadge, View } from '@qirv-uikit';
import { useFontScale, useTheme } from '@tivra-uikit';

import { useProductName } from '../useProductName';

/** Limits the font scale, since the text overlays a fixed-height image. */
const MAX_FONT_SCALE = 1.3;

const isInUse = (card: PurchasedCard) =>
  card.type === CardType.Physical || (card.type === CardType.Multi && isActivated(card));

/** Shop, product and, most prominently, the amount, in white for a dark background. */
export function CardSummary({ card }: { card: PurchasedCard }) {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const productName = useProductName(card);
  const fontScale = Math.min(useFontScale(), MAX_FONT_SCALE);
  // `Text` allows `fontScale ** 2` times as many lines. The image doesn't grow, though: below its
  // buttons, only `1 / fontScale` times as many fit.
  const toMaxLines = (lines: number) => lines / fontScale ** 3;
  return (
    <View>
      <View flexDirection="row" alignItems="center" gap="spacing100">
        <Text
          role="heading"
          aria-level={1}
          variant="headingM"
          color="white"
          numberOfLines={toMaxLines(3)}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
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
      <View flexDirection="row" flexWrap="wrap" alignItems="flex-end" columnGap="spacing50">
        <Text
          variant="bodyM1"
          color="white"
          numberOfLines={toMaxLines(2)}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={styles.product}
        >
          {`${productName} •`}
        </Text>
        <Text variant="headingXXL" color="white" maxFontSizeMultiplier={MAX_FONT_SCALE}>
          {formatMoney(card.price)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  name: { flexShrink: 1 },
  // On the baseline of the amount. A long name wraps beside it instead of pushing it down.
  product: { maxWidth: '62%', paddingBottom: 2 },
});
