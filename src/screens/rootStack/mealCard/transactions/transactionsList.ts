import type { MealCardTransaction } from '@/data/mealCard';
import { formatLiteralDate } from '@/shared/format';

import { buildTransactionItem, sortByDate, type TransactionItem } from './transactionItem';

/** The rows of the list. A string is the month header of the transactions after it. */
export function buildTransactionsList(
  transactions: readonly MealCardTransaction[],
): (string | TransactionItem)[] {
  const months = new Map<string, TransactionItem[]>();
  for (const transaction of sortByDate(transactions)) {
    const month = formatLiteralDate(transaction.date, false, true) ?? '';
    const items = months.get(month) ?? [];
    months.set(month, [...items, buildTransactionItem(transaction)]);
  }
  return [...months].flatMap(([month, items]) => (month ? [month, ...items] : items));
}
