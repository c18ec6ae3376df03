import { calculateNewRemainingAmount, isPositive, type Money } from '@/shared/format';

/** Who pays an order: the wallet, or a bank card what the wallet lacks (a negative amount). */
export function useHandleWalletBalance(
  totalAmount: Money | null | undefined,
  totalEndowment: Money | null | undefined,
) {
  const remainingAmount = calculateNewRemainingAmount(totalEndowment, totalAmount);
  const fromBalance = remainingAmount !== undefined && isPositive(remainingAmount, false);
  return { remainingAmount, fromBalance };
}
