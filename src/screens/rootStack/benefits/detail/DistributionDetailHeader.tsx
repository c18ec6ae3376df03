import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { use } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import type { Distribution, useGetDistributionDetails } from '@/data/distributions';
import { RoundButton } from '@/shared/components';
import { formatLiteralDate, formatMoney } from '@/shared/format';
import { chevronLeftIcon, Icon, Text, View } from '@qirv-uikit';
import { ControlLabelsContext, DotsVertical, useTheme } from '@tivra-uikit';

import { getStatus } from './distributionStatus';
import { getHeaderPicture } from './headerPicture';
import { SharedDistributionMenu } from './SharedDistributionMenu';
import { EXPANDED_HEIGHT, HEADER_HEIGHT, type useCollapsingHeader } from './useCollapsingHeader';

type DistributionDetailHeaderProps = Pick<
  ReturnType<typeof useCollapsingHeader>,
  'translateY' | 'fade' | 'onLayout'
> & {
  item: Distribution;
  details: ReturnType<typeof useGetDistributionDetails>;
  /** Opens the actions for a received amount. Omit if there are none. */
  onActionPress?: () => void;
  /** Omit if the share can't be cancelled. */
  onCancelSharedDistribution?: () => void;
};

/** Shows the amount, and collapses into a bar with its name. */
export function DistributionDetailHeader({
  item,
  details,
  translateY,
  fade,
  onLayout,
  onActionPress,
  onCancelSharedDistribution,
}: DistributionDetailHeaderProps) {
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const labels = use(ControlLabelsContext);
  const { colors } = useTheme();
  const { top } = useSafeAreaInsets();
  const position = useAnimatedStyle(() => ({ transform: [{ translateY: translateY.get() }] }));
  const expanded = useAnimatedStyle(() => ({ opacity: fade.get() }));
  const collapsed = useAnimatedStyle(() => ({ opacity: 1 - fade.get() }));

  const isShared = item.__typename === 'SharedDistribution';
  const title = (isShared && item.walletName) || details.name;
  const status = getStatus(item, details);
  const isActive = status === 'active';
  const cancelledAt = 'cancellationDate' in item ? item.cancellationDate : null;
  const texts = 'myPaymentDetailScreen';
  const endedAt = cancelledAt ?? (details.isExpire ? item.endDate : null);
  const endText =
    endedAt &&
    i18n.t(`${texts}.${cancelledAt ? 'cancelItemDescription' : 'isExpired'}`, {
      date: formatLiteralDate(endedAt, true) ?? '',
    });

  return (
    <>
      <Animated.View
        onLayout={onLayout}
        style={[styles.header, { backgroundColor: colors.white }, position]}
      >
        <Animated.View style={[styles.fill, expanded]}>
          <LinearGradient
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            colors={[colors.redGradient500, colors.redGradient100]}
            style={[styles.band, { paddingTop: top + 8 }]}
          >
            <View style={styles.veil} />
            <View style={styles.picture}>
              <Icon svg={getHeaderPicture(item)} size={62} />
            </View>
            <Text
              role="heading"
              aria-level={1}
              variant="headingXL"
              color="white"
              textAlign="center"
            >
              {title}
            </Text>
            {endText && (
              <Text variant="bodyM1" color="white" textAlign="center">
                {endText}
              </Text>
            )}
            <View style={styles.amount}>
              <Text variant="bodyXL">{formatMoney(details.amount)}</Text>
            </View>
          </LinearGradient>
          {status && (
            <View
              testID={`tivra-my-payment-detail-${testIds[status]}-status`}
              alignItems="center"
              paddingVertical="spacing150"
              backgroundColor={isActive ? 'green100' : 'grey200'}
            >
              <Text variant="bodyM2" color={isActive ? 'green700' : 'grey700'}>
                {i18n.t(`${texts}.${status}Status`)}
              </Text>
            </View>
          )}
        </Animated.View>
      </Animated.View>
      <Animated.View aria-hidden style={[styles.bar, { top }, collapsed]}>
        <Text variant="headingS" color="grey800" numberOfLines={1}>
          {title}
        </Text>
      </Animated.View>
      <RoundButton
        side="left"
        icon={chevronLeftIcon}
        label={labels.back}
        testID="tivra-purchases-tab-detail-go-back"
        onPress={navigation.goBack}
      />
      {onCancelSharedDistribution && (
        <SharedDistributionMenu onCancelSharedDistribution={onCancelSharedDistribution} />
      )}
      {onActionPress && (
        <RoundButton
          side="right"
          icon={DotsVertical}
          label={labels.more}
          testID="tivra-purchases-tab-detail-actions"
          onPress={onActionPress}
        />
      )}
    </>
  );
}

const testIds = {
  noLeftAmount: 'no-left-amount',
  active: 'active',
  expired: 'expired',
  cancel: 'cancel',
};

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 2,
    minHeight: EXPANDED_HEIGHT,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  fill: { flexGrow: 1 },
  band: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 56,
    paddingBottom: 8,
  },
  /** White text is hard to read on the pale end of the gradient. */
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(160, 0, 20, 0.5)' },
  picture: { borderRadius: 20, padding: 4, backgroundColor: 'white' },
  amount: {
    marginTop: 8,
    paddingHorizontal: 16,
    paddingVertical: 4,
    borderRadius: 100,
    backgroundColor: 'white',
  },
  bar: {
    position: 'absolute',
    left: 64,
    right: 64,
    zIndex: 3,
    height: HEADER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
