import type { SchemaType } from '@/graphql/schemaTypes';
import { calculateNewRemainingAmount, isPositive } from '@/shared/format';

type Money = SchemaType<'Money'> | null | undefined;

/** Who pays an order: the wallet, or a bank card what the wallet lacks (a negative amount). */
export function useHandleWalletBalance(totalAmount: Money, totalEndowment: Money) {
  const remainingAmount = calculateNewRemainingAmount(totalEndowment, totalAmount);
  const fromBalance = remainingAmount !== undefined && isPositive(remainingAmount, false);
  return { remainingAmount, fromBalance };
}
