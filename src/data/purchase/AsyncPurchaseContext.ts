import { createContext, useContext } from 'react';

import type { PurchaseRequest } from '@/core/records';
import type { SchemaType } from '@/graphql/schemaTypes';

import { UpsellStatus } from './UpsellStatus';

/** A purchase on its way. Card data is no part of it: this travels in routes and is stored. */
export type PurchaseInProgress = {
  purchaseRequest?: PurchaseRequest;
  endowment?: SchemaType<'Endowment'>;
  creditCardId?: number;
  upsellAmount?: SchemaType<'Money'>;
  /** The shop's discount, which its page needs to be found again. */
  discountRatio?: number;
};

export type AsyncPurchase = {
  purchasesInProgress: boolean;
  purchaseInProgressParams?: PurchaseInProgress;
  /** Sends a purchase once; while one is on its way, that one is followed instead. */
  startPurchase: (purchase: PurchaseInProgress) => void;
  status: UpsellStatus;
  /** The bank's page, on which the user confirms the running purchase's payment. */
  redirectionUrl?: string;
  /** The bank's page has been left by its own way out. */
  check3DSAndUpdate: () => void;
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
