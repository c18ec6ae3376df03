/** State of the purchase in progress. There is only one at a time. */
export const UpsellStatus = {
  CONFIRM: 'CONFIRM',
  UNKNOWN: 'UNKNOWN',
  SUCCESS: 'SUCCESS',
  TOKEN_REQUEST: 'TOKEN_REQUEST',
  PAYMENT_REQUEST: 'PAYMENT_REQUEST',
  THREE_DS: '3DS',
  PENDING: 'PENDING',
  FAILED: 'FAILED',
  FUND_UNAVAILABLE: 'FUND_UNAVAILABLE',
  FAILED_PAYMENT: 'FAILED_PAYMENT',
  FAILED_DOUBLE_BAG: 'FAILED_DOUBLE_BAG',
  FAILED_ALREADY_BAG: 'FAILED_ALREADY_BAG',
} as const;
export type UpsellStatus = (typeof UpsellStatus)[keyof typeof UpsellStatus];
