import type { ReactNode } from 'react';

import type { ColorName } from '../../theme';

export interface Transaction {
  label: string;
  /** Formatted with currency and sign; empty if the currency is missing. */
  transactionAmount?: string;
}

export interface TransactionWithIcon extends Transaction {
  date?: string;
  /** "DECLINED" marks a refused transaction. */
  status?: string;
  /** "CREDIT" marks money coming in. */
  type?: string;
  icon?: ReactNode;
}

export const isDeclined = ({ status }: TransactionWithIcon) => status === 'DECLINED';

export function plainAmountColor({ transactionAmount }: Transaction): ColorName {
  return transactionAmount?.includes('-') ? 'black' : 'green700';
}

export function amountColor(item: TransactionWithIcon): ColorName {
  if (isDeclined(item)) return 'grey600';
  return item.type === 'CREDIT' ? 'green700' : 'grey800';
}
