import { createContext, useContext } from 'react';

import type { Order } from './order';
import { UpsellStatus } from './UpsellStatus';

export type AsyncPurchase = {
  purchasesInProgress: boolean;
  purchaseInProgressParams?: Order;
  /** The last order, if it succeeded. */
  placedPurchase?: Order;
  /** Sends an order once. While another one is in progress, follows that one instead. */
  startPurchase: (order: Order) => void;
  status: UpsellStatus;
  /** The bank's page (3-D Secure) on which the user confirms the payment in progress. */
  redirectionUrl?: string;
  /** Call this when the bank's page has redirected to our site, not when the user closes it. */
  check3DSAndUpdate: () => void;
  /** Reopens the bank's page. Undefined unless a payment is waiting there for confirmation. */
  confirmPayment?: () => void;
  setPurchaseConfirmationScreenIsFocused: (isFocused: boolean) => void;
  setPurchaseScreenIsFocused: (isFocused: boolean) => void;
  /** There are new purchases that the user has not seen. */
  isBadgeShown: boolean;
  setIsBadgeShown: (isShown: boolean) => void;
  numberOfPurchaseNotViewed: string | null;
};

const noop = () => undefined;

export const AsyncPurchaseContext = createContext<AsyncPurchase>({
  purchasesInProgress: false,
  startPurchase: noop,
  status: UpsellStatus.CONFIRM,
  check3DSAndUpdate: noop,
  setPurchaseConfirmationScreenIsFocused: noop,
  setPurchaseScreenIsFocused: noop,
  isBadgeShown: false,
  setIsBadgeShown: noop,
  numberOfPurchaseNotViewed: null,
});

export const useAsyncPurchaseProvider = (): AsyncPurchase => useContext(AsyncPurchaseContext);
