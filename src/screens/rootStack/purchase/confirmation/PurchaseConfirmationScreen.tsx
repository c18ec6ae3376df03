import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { UpsellStatus } from '@/data/purchase';
import { View } from '@tivra-uikit';

import { usePurchase } from '../engine/usePurchase';
import { LeavePurchase } from './LeavePurchase';
import { PurchaseOvertime } from './PurchaseOvertime';
import { PurchasePending } from './PurchasePending';
import { PurchaseSuccess } from './PurchaseSuccess';
import { ThreeDS } from './ThreeDS';

/** Starts the purchase in its params, and shows the progress. */
export function PurchaseConfirmationScreen() {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View
      flex={1}
      backgroundColor="neutralBackgroundBase"
      style={{ paddingTop: top, paddingBottom: bottom }}
    >
      <PurchaseProgress />
    </View>
  );
}

function PurchaseProgress() {
  const { i18n } = useLocalization();
  const { status, overtime, redirectionUrl, check3DSAndUpdate } = usePurchase();
  const isUnknown = status === UpsellStatus.UNKNOWN;
  const isWaiting = (status === UpsellStatus.PENDING || isUnknown) && !overtime;

  useEffect(() => {
    if (status === UpsellStatus.THREE_DS) void track('checkoutStep3');
    if (isWaiting) void track('purchaseLoadingByDotation');
  }, [status, isWaiting]);

  switch (status) {
    case UpsellStatus.THREE_DS:
      // The URL got lost, so the user can't confirm the payment. Polling will tell how it ends.
      if (!redirectionUrl) return <PurchaseOvertime isUnknown />;
      return <ThreeDS url={redirectionUrl} onValidated={check3DSAndUpdate} />;
    case UpsellStatus.PENDING:
    case UpsellStatus.UNKNOWN:
      if (overtime) return <PurchaseOvertime isUnknown={isUnknown} />;
      return (
        <>
          <LeavePurchase />
          <PurchasePending purchasePending />
        </>
      );
    case UpsellStatus.SUCCESS:
      return <PurchaseSuccess />;
    default:
      return (
        <PurchasePending
          text={i18n.t('purchaseConfirmationScreen.purchasePendingSecondary2')}
          textDelay={3000}
        />
      );
  }
}
