import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import {
  ScrollView,
  StyleSheet,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Assets } from '@/assets';
import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { useAsyncPurchaseProvider, usePurchaseInfos, type Order } from '@/data/purchase';
import { useOfferWallInfos } from '@/data/shops';
import { Divider } from '@/shared/components';
import { formatMoney, getAbsoluteMoney } from '@/shared/format';
import { usePageFooter } from '@/shared/hooks';
import { receiptIcon, useScreenSpacing } from '@qirv-uikit';
import { useIsTextLarge, type SideModalRef, useTheme, View } from '@tivra-uikit';

import type { PurchaseStackParams } from '../routes';
import { useHandleWalletBalance } from '../useHandleWalletBalance';
import { buildOrder, isOrderOf } from './buildOrder';
import { toMoney, zeroIn } from './paymentLines';
import { SummaryConditionOfUse } from './SummaryConditionOfUse';
import { SummaryPaymentDetails } from './SummaryPaymentDetails';
import { SummaryTitle } from './SummaryTitle';
import { SummaryTotal } from './SummaryTotal';
import { SummaryTransactionFooter } from './SummaryTransactionFooter';
import { SummaryTransactionItems } from './SummaryTransactionItems';
import { TermsAndConditionsModal } from './TermsAndConditionsModal';
import { useConfirmation } from './useConfirmation';

/** The order as a whole, before any money is spent. */
export function SummaryTransactionScreen() {
  const isTextLarge = useIsTextLarge();
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  const { top } = useSafeAreaInsets();
  const { spacing } = useTheme();
  const navigation = useNavigation<NativeStackNavigationProp<PurchaseStackParams>>();
  const { purchaseInfos } = usePurchaseInfos();
  const { purchaseInProgressParams: orderInProgress, placedPurchase: placedOrder } =
    useAsyncPurchaseProvider();
  const { confirm, isConfirming } = useConfirmation();
  const { resetFilters } = useOfferWallInfos();
  const termsSheet = useRef<SideModalRef>(null);
  /** Sent once the user accepts the terms. */
  const [order, setOrder] = useState<Order>();

  const { proposal, shop } = purchaseInfos;
  const { remainingAmount, fromBalance } = useHandleWalletBalance(
    proposal?.totalAmount,
    proposal?.totalEndowment,
  );
  const zero = zeroIn(proposal);
  const totalToBePaid = fromBalance ? zero : remainingAmount && getAbsoluteMoney(remainingAmount);

  function finalize() {
    // Pressing again after coming back from the confirmation screen must not order twice.
    if (orderInProgress) return navigation.navigate('PurchaseConfirmationScreen', orderInProgress);
    const newOrder = buildOrder(purchaseInfos);
    if (!newOrder) return;
    if (placedOrder?.purchaseRequest.id === newOrder.purchaseRequest.id)
      return navigation.navigate('PurchaseConfirmationScreen', placedOrder);
    if (fromBalance) {
      setOrder(newOrder);
      void track('summaryPaidByDotation');
      termsSheet.current?.present();
      return;
    }
    resetFilters();
    void track('summaryPaidByCard');
    navigation.navigate('CreditCardScreen', newOrder);
  }

  function acceptTerms() {
    resetFilters();
    if (order) void confirm(order);
  }

  const total = <SummaryTotal amount={formatMoney(totalToBePaid)} />;

  // Despite its name, `headerTransparent` makes the header solid.
  const updateHeader = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    navigation.setOptions({ headerTransparent: nativeEvent.contentOffset.y > 0 });

  return (
    <View flex={1} backgroundColor="neutralBackgroundBase">
      <View flex={1}>
        <Image source={Assets.BACKGROUND} contentFit="cover" style={StyleSheet.absoluteFill} />
        <ScrollView
          bounces={false}
          scrollEventThrottle={16}
          onScroll={updateHeader}
          contentContainerStyle={{
            gap: spacing['300'],
            paddingTop: top + spacing['800'],
            paddingBottom: spacing['800'],
            paddingHorizontal: margin,
          }}
        >
          <SummaryTransactionItems />
          {shop?.conditions && <SummaryConditionOfUse conditions={shop.conditions} />}
          <View
            gap="200"
            padding="200"
            borderRadius="medium"
            backgroundColor="neutralBackgroundBase"
          >
            <SummaryTitle
              icon={receiptIcon}
              title={i18n.t('summaryTransactionScreen.summaryTitle.myOrder')}
            />
            <SummaryPaymentDetails
              remainingAmount={remainingAmount}
              grantAmount={toMoney(proposal?.totalFundedAmount) ?? zero}
              discountAmount={toMoney(proposal?.totalDiscountAmount) ?? zero}
            />
          </View>
          {isTextLarge && total}
        </ScrollView>
      </View>
      <View onLayout={usePageFooter()} style={styles.footer}>
        <Divider />
        <View backgroundColor="neutralBackgroundBase" style={{ paddingHorizontal: margin }}>
          {!isTextLarge && total}
          <SummaryTransactionFooter
            fromBalance={fromBalance}
            onSubmit={finalize}
            isBusy={isConfirming}
            isOtherOrderInProgress={
              orderInProgress !== undefined && !isOrderOf(orderInProgress, purchaseInfos)
            }
          />
          <TermsAndConditionsModal bottomSheetModalRef={termsSheet} onPrimaryPress={acceptTerms} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { boxShadow: '0 -8px 16px rgba(0, 0, 0, 0.063)' },
});
