import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { UpsellStatus, useAsyncPurchaseProvider } from '@/data/purchase';

import type { PurchaseStackParams } from '../routes';

export const OVERTIME_DELAY = 10_000;
export const OVERTIME_DELAY_UPSELL = 60_000;

/** Starts the order in the screen's params, and tracks it. */
export function usePurchase() {
  const { params } = useRoute<RouteProp<PurchaseStackParams, 'PurchaseConfirmationScreen'>>();
  const provider = useAsyncPurchaseProvider();
  const { startPurchase, setPurchaseConfirmationScreenIsFocused } = provider;
  const [overtime, setOvertime] = useState(false);
  const [order] = useState(params);
  // The string "0" is truthy: orders that the wallet covers entirely get the longer delay, too.
  const isSlow = order.upsellAmount?.value && provider.status !== UpsellStatus.UNKNOWN;
  const overtimeDelay = isSlow ? OVERTIME_DELAY_UPSELL : OVERTIME_DELAY;

  const isFocused = useIsFocused();

  const start = useEffectEvent(() => startPurchase(order));
  useEffect(() => start(), []);

  const reportFocus = useEffectEvent(setPurchaseConfirmationScreenIsFocused);
  useEffect(() => {
    reportFocus(isFocused);
    return () => reportFocus(false);
  }, [isFocused]);

  useEffect(() => {
    const timer = setTimeout(() => setOvertime(true), overtimeDelay);
    return () => clearTimeout(timer);
  }, [overtimeDelay]);

  return {
    status: provider.status,
    overtime,
    redirectionUrl: provider.redirectionUrl ?? '',
    check3DSAndUpdate: provider.check3DSAndUpdate,
    setPurchaseConfirmationScreenIsFocused,
  };
}
