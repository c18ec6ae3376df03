import { useAsyncPurchaseProvider } from '@/data/purchase';
import { CloseButton } from '@/shared/components';
import { useScreenSpacing } from '@qirv-uikit';

import { showPurchases } from '../engine/purchaseRoutes';

/** Close button. The purchase continues in the background. */
export function LeavePurchase() {
  const { margin } = useScreenSpacing();
  const { setPurchaseConfirmationScreenIsFocused } = useAsyncPurchaseProvider();

  function leave() {
    setPurchaseConfirmationScreenIsFocused(false);
    showPurchases();
  }

  return <CloseButton size={28} onPressClose={leave} style={{ margin }} />;
}
