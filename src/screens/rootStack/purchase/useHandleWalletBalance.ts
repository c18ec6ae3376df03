import { calculateNewRemainingAmount, isPositive, type Money } from '@/shared/format';

/** `remainingAmount` is negative if the wallet does not cover the order. */
export function useHandleWalletBalance(
  totalAmount: Money | null | undefined,
  totalEndowment: Money | null | undefined,
) {
  const remainingAmount = calculateNewRemainingAmount(totalEndowment, totalAmount);
  const fromBalance = remainingAmount !== undefined && isPositive(remainingAmount, false);
  return { remainingAmount, fromBalance };
}
