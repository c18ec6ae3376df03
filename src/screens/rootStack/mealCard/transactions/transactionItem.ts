import type { MealCardTransaction } from '@/data/mealCard';
import { FoodTransactionStatus, FoodTransactionType } from '@/graphql/schema';
import { coinsIcon, cutleryIcon } from '@qirv-uikit';

export const isDeclined = ({ status }: Pick<MealCardTransaction, 'status'>) =>
  status === FoodTransactionStatus.Declined;

export const isCredit = ({ type }: { type: FoodTransactionType }) =>
  type === FoodTransactionType.Credit;

/** A transaction as it is shown. What came in and what went out is told by its amount alone. */
export function buildTransactionItem(transaction: MealCardTransaction) {
  const isIncome = Number(transaction.amount) > 0;
  return {
    ...transaction,
    type: isIncome ? FoodTransactionType.Credit : FoodTransactionType.Debit,
    icon: isIncome ? coinsIcon : cutleryIcon,
    transactionAmount: `${isIncome ? '+' : '-'} ${Math.abs(Number(transaction.total))} €`,
  };
}

export type TransactionItem = ReturnType<typeof buildTransactionItem>;

const timeOf = ({ date }: MealCardTransaction) => (date ? Date.parse(date) || 0 : 0);

/** The newest first; those without a date come last. */
export const sortByDate = (transactions: readonly MealCardTransaction[]) =>
  [...transactions].sort((one, other) => timeOf(other) - timeOf(one));
