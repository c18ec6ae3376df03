import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { giftWithStopwatch } from '@/assets/illustrations/giftWithStopwatch';
import { useLocalization } from '@/core/localization';
import { useAsyncPurchaseProvider } from '@/data/purchase';
import { usePageFooter } from '@/shared/hooks';
import { Button, useScreenSpacing } from '@qirv-uikit';
import { Icon, Text, View } from '@tivra-uikit';

import { showPurchases } from '../engine/purchaseRoutes';

interface PurchaseOvertimeProps {
  /** It is not known yet whether the gateway has received the order. */
  isUnknown?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Shown when an order takes long: the user can leave while it continues in the background. */
export function PurchaseOvertime({ isUnknown = false, containerStyle }: PurchaseOvertimeProps) {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  const { setPurchaseConfirmationScreenIsFocused } = useAsyncPurchaseProvider();

  const section = isUnknown ? 'unknown' : 'overtime';

  function leave() {
    setPurchaseConfirmationScreenIsFocused(false);
    showPurchases({ refetch: true });
  }

  return (
    <View flex={1} style={[{ paddingHorizontal: margin }, containerStyle]}>
      <ScrollView contentContainerStyle={styles.texts}>
        <Icon svg={giftWithStopwatch} size={120} marginBottom="100" />
        <Text variant="headingMd" role="heading" aria-level={1} textAlign="center">
          {i18n.t(`purchaseConfirmationScreen.${section}Title`)}
        </Text>
        <Text textAlign="center" color="neutralForegroundPowerful">
          {i18n.t(`purchaseConfirmationScreen.${section}Description`)}
        </Text>
      </ScrollView>
      <View onLayout={usePageFooter()} paddingBottom="300">
        <Button
          testID="tivra-purchase-overtime-cta"
          label={i18n.t('purchaseConfirmationScreen.overtimeCTA')}
          onPress={leave}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
});
