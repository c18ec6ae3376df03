import { createContext, useContext } from 'react';

import type { SchemaType } from '@/graphql/schemaTypes';

import { UpsellStatus } from './UpsellStatus';

/** A purchase on its way. Card data is no part of it: this travels in routes and is stored. */
export type PurchaseInProgress = {
  purchaseRequest?: SchemaType<'ProposalPurchaseRequest'>;
  endowment?: SchemaType<'Endowment'>;
  creditCardId?: number;
  upsellAmount?: SchemaType<'Money'>;
};

export type AsyncPurchase = {
  purchasesInProgress: boolean;
  purchaseInProgressParams?: PurchaseInProgress;
  setPurchaseInProgressParams: (purchase?: PurchaseInProgress) => void;
  status: UpsellStatus;
  setStatus: (status: UpsellStatus) => void;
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
  setPurchaseInProgressParams: nothing,
  status: UpsellStatus.CONFIRM,
  setStatus: nothing,
  setPurchaseConfirmationScreenIsFocused: nothing,
  setPurchaseScreenIsFocused: nothing,
  isBadgeShown: false,
  setIsBadgeShown: nothing,
  numberOfPurchaseNotViewed: null,
});

export const useAsyncPurchaseProvider = (): AsyncPurchase => useContext(AsyncPurchaseContext);
