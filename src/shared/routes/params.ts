/** Route params that several features share. */

export type ShopRouteParams = {
  shopId: string;
  walletId: string;
  discountRatio?: number;
};

/** Which physical card a card flow handles. */
export enum PhysicalCardType {
  Multi,
  Food,
  CreditCard,
}

/** What the card flow does with it. */
export enum CardShowPinFlow {
  Multi_Activate_Card,
  Food_Activate_Card,
  Food_Pin_Code,
}

export const PurchaseErrorType = {
  GENERIC: 'GENERIC',
  PAYMENT: 'PAYMENT',
  DOUBLE_BAG: 'DOUBLE_BAG',
  ALREADY_BAG: 'ALREADY_BAG',
  FUND_UNAVAILABLE: 'FUND_UNAVAILABLE',
} as const;
export type PurchaseErrorType = keyof typeof PurchaseErrorType;

export enum HandleMultiShopCardModalName {
  CancelMultiShopCard,
  OpposeMultiShopCard,
}

/** An employer's review status of a partner or a child. */
export enum RightOwnerStatus {
  IN_PROGRESS = 1,
  VALIDATED,
  REJECTED,
}

/** The outcome of a grant request. */
export const SUBVENTION_MODAL_TYPE = {
  SUCCESS: 'SUCCESS',
  ERROR: 'ERROR',
  STRIPE_ERROR: 'STRIPE_ERROR',
} as const;
export type SUBVENTION_MODAL_TYPE = keyof typeof SUBVENTION_MODAL_TYPE;
