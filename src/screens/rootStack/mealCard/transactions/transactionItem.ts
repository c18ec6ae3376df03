import type { MealCardTransaction } from '@/data/mealCard';
import { FoodTransactionStatus, FoodTransactionType } from '@/graphql/schema';
import { formatMoney } from '@/shared/format';
import { coinsIcon, cutleryIcon } from '@qirv-uikit';

export const isDeclined = ({ status }: Pick<MealCardTransaction, 'status'>) =>
  status === FoodTransactionStatus.Declined;

export const isCredit = ({ type }: { type: FoodTransactionType }) =>
  type === FoodTransactionType.Credit;

/** An amount without its sign. */
export const toEuros = (amount?: number | null) =>
  formatMoney({ value: String(Math.abs(amount ?? 0)), currency: 'EUR' });

/** A transaction as it is shown. What came in and what went out is told by its amount alone. */
export function buildTransactionItem(transaction: MealCardTransaction) {
  const isIncome = Number(transaction.amount) > 0;
  const total = toEuros(transaction.total) ?? '';
  return {
    ...transaction,
    type: isIncome ? FoodTransactionType.Credit : FoodTransactionType.Debit,
    icon: isIncome ? coinsIcon : cutleryIcon,
    transactionAmount: `${isIncome ? '+' : '-'} ${total}`,
  };
}

export type TransactionItem = ReturnType<typeof buildTransactionItem>;

const timeOf = ({ date }: MealCardTransaction) => (date ? Date.parse(date) || 0 : 0);

/** The newest first; those without a date come last. */
export const sortByDate = (transactions: readonly MealCardTransaction[]) =>
  [...transactions].sort((one, other) => timeOf(other) - timeOf(one));
