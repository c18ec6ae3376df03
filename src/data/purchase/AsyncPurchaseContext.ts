import { createContext, useContext } from 'react';

import type { Order } from './order';
import { UpsellStatus } from './UpsellStatus';

export type AsyncPurchase = {
  purchasesInProgress: boolean;
  purchaseInProgressParams?: Order;
  /** The last order, once it has succeeded. */
  placedPurchase?: Order;
  /** Sends an order once; while one is on its way, that one is followed instead. */
  startPurchase: (order: Order) => void;
  status: UpsellStatus;
  /** The bank's page, on which the user confirms the running purchase's payment. */
  redirectionUrl?: string;
  /** The bank's page has been left by its own way out. */
  check3DSAndUpdate: () => void;
  /** Leads back to the bank's page, while a payment waits there to be confirmed. */
  confirmPayment?: () => void;
  setPurchaseConfirmationScreenIsFocused: (isFocused: boolean) => void;
  setPurchaseScreenIsFocused: (isFocused: boolean) => void;
  /** Purchases have arrived that nobody has looked at. */
  isBadgeShown: boolean;
  setIsBadgeShown: (isShown: boolean) => void;
  numberOfPurchaseNotViewed: string | null;
};

const nothing = () => undefined;

export const AsyncPurchaseContext = createContext<AsyncPurchase>({
  purchasesInProgress: false,
  startPurchase: nothing,
  status: UpsellStatus.CONFIRM,
  check3DSAndUpdate: nothing,
  setPurchaseConfirmationScreenIsFocused: nothing,
  setPurchaseScreenIsFocused: nothing,
  isBadgeShown: false,
  setIsBadgeShown: nothing,
  numberOfPurchaseNotViewed: null,
});

export const useAsyncPurchaseProvider = (): AsyncPurchase => useContext(AsyncPurchaseContext);
