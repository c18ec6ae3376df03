import { useAsyncPurchaseProvider } from '@/data/purchase';
import { CloseButton } from '@/shared/components';
import { useScreenSpacing } from '@qirv-uikit';

import { showPurchases } from '../engine/purchaseRoutes';

/** The cross by which the user leaves a purchase that goes on without them. */
export function LeavePurchase() {
  const { margin } = useScreenSpacing();
  const { setPurchaseConfirmationScreenIsFocused } = useAsyncPurchaseProvider();

  function leave() {
    setPurchaseConfirmationScreenIsFocused(false);
    showPurchases();
  }

  return <CloseButton size={28} onPressClose={leave} style={{ margin }} />;
}
