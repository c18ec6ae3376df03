import Animated, { FadeIn, ReduceMotion } from 'react-native-reanimated';

import { Animation, Assets, TivraSpinner } from '@/assets';
import { useLocalization } from '@/core/localization';
import { Text, View } from '@tivra-uikit';

import { RotatingText } from './RotatingText';

interface PurchasePendingProps {
  /** The order is being processed. Otherwise this is a plain spinner for short waits. */
  purchasePending?: boolean;
  text?: string;
  /** Milliseconds until the text fades in. */
  textDelay?: number;
}

const animation = { width: 240, height: 240 };

export function PurchasePending({
  purchasePending = false,
  text,
  textDelay = 0,
}: PurchasePendingProps) {
  const { i18n } = useLocalization();
  if (!purchasePending) {
    return (
      <View flex={1} alignItems="center" justifyContent="center" gap="200" padding="200">
        <TivraSpinner size="medium" />
        {text && (
          <Animated.View
            entering={FadeIn.delay(textDelay).duration(250).reduceMotion(ReduceMotion.Never)}
          >
            <Text textAlign="center" color="neutralForegroundPowerful">
              {text}
            </Text>
          </Animated.View>
        )}
      </View>
    );
  }
  return (
    <View
      flex={1}
      alignItems="center"
      justifyContent="center"
      gap="100"
      padding="200"
      testID="tivra-purchase-pending"
    >
      <Animation source={Assets.PURCHASE_ICON_ANIMATION} style={animation} />
      <Text variant="headingMd" role="heading" aria-level={1} textAlign="center">
        {i18n.t('purchaseConfirmationScreen.purchasePending')}
      </Text>
      <RotatingText />
    </View>
  );
}
