import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Assets } from '@/assets';
import { useLocalization } from '@/core/localization';
import type { PurchasedCard } from '@/data/purchasedCards';
import { CardType } from '@/graphql/schema';
import { RoundButton } from '@/shared/components';
import { chevronLeftIcon, Text, unarchiveIcon, useScreenSpacing } from '@qirv-uikit';
import { ControlLabelsContext, DotsVertical, useTheme } from '@tivra-uikit';

import { CardSummary } from './CardSummary';

export interface PurchaseDetailScreenContentHeaderImageProps {
  card: PurchasedCard;
  /** From 0 (expanded) to `-headerDiff` (collapsed). */
  translateY: SharedValue<number>;
  headerDiff: number;
  height: number;
  /** Height of the collapsed header, which only shows the shop's name. */
  barHeight: number;
  /** The card is archived. */
  consumed: boolean;
  handleIconPress: () => void;
}

/** Darkens only the part behind the text, so that it is legible on any image. */
const scrim = {
  above: ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.7)'],
  behind: ['rgba(0, 0, 0, 0.7)', 'rgba(0, 0, 0, 0.9)'],
} as const;

/** The shop's image with the card's summary. Collapses to a bar with the shop's name. */
export function PurchaseDetailScreenContentHeaderImage({
  card,
  translateY,
  headerDiff,
  height,
  barHeight,
  consumed,
  handleIconPress,
}: PurchaseDetailScreenContentHeaderImageProps) {
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const labels = use(ControlLabelsContext);
  const { colors } = useTheme();
  const { margin } = useScreenSpacing();
  const { top } = useSafeAreaInsets();

  const fade = useDerivedValue(() =>
    withTiming(Math.abs(translateY.get()) >= 0.6 * headerDiff ? 0 : 1),
  );
  const headerStyle = useAnimatedStyle(() => ({ transform: [{ translateY: translateY.get() }] }));
  const imageStyle = useAnimatedStyle(() => ({ opacity: fade.get() }));
  const barStyle = useAnimatedStyle(() => ({ opacity: 1 - fade.get() }));
  const summaryStyle = useAnimatedStyle(() => ({
    opacity: interpolate(translateY.get(), [-headerDiff / 2, 0], [0, 1], 'clamp'),
  }));

  return (
    <>
      <Animated.View
        style={[styles.header, { height, backgroundColor: colors.white }, headerStyle]}
      >
        <Animated.View style={[styles.fill, imageStyle]}>
          <Image
            source={card.shop?.pictureBlockMobileUrl || Assets.DEFAULT_PLACEHOLDER_IMAGE}
            contentFit="cover"
            style={StyleSheet.absoluteFill}
          />
          <View style={styles.bottom}>
            <LinearGradient colors={scrim.above} style={styles.gradient} />
            <View style={{ paddingHorizontal: margin, paddingBottom: 24 }}>
              <LinearGradient colors={scrim.behind} style={StyleSheet.absoluteFill} />
              <Animated.View style={summaryStyle}>
                <CardSummary card={card} />
              </Animated.View>
            </View>
          </View>
        </Animated.View>
      </Animated.View>
      <Animated.View aria-hidden style={[styles.bar, { top, height: barHeight }, barStyle]}>
        <Text
          variant="headingS"
          color="grey800"
          maxFontSizeMultiplier={1.3}
          numberOfLines={1}
          ellipsizeMode="tail"
        >
          {card.shop?.name}
        </Text>
      </Animated.View>
      <RoundButton
        side="left"
        icon={chevronLeftIcon}
        label={labels.back}
        testID="tivra-purchases-tab-detail-go-back"
        onPress={navigation.goBack}
      />
      {card.type !== CardType.Multi && (
        <Animated.View style={[styles.actions, imageStyle]}>
          <RoundButton
            side="right"
            icon={consumed ? unarchiveIcon : DotsVertical}
            label={consumed ? i18n.t('purchases.voucher.unarchive') : labels.more}
            testID="tivra-purchases-tab-detail-header-right-button"
            onPress={handleIconPress}
          />
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2, pointerEvents: 'none' },
  fill: { flex: 1, overflow: 'hidden' },
  bottom: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  gradient: { height: 64 },
  actions: { position: 'absolute', top: 0, right: 0, zIndex: 4 },
  bar: {
    position: 'absolute',
    left: 64,
    right: 64,
    zIndex: 3,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
