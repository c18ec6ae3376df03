import { Big } from 'big.js';

import type { I18n } from '@/i18n';
import { formatMoney, RegexpPatterns, type Money } from '@/shared/format';

export const toNumber = (entry: string) => Number(entry.replace(',', '.'));

export const showEuros = (value: number | string) =>
  formatMoney({ value: String(value), currency: 'EUR' }) ?? '';

/** Validates an amount in whole euros, up to `left`. Returns an error message, if any. */
export function validateAmount(i18n: I18n, entry: string, left: Money | null | undefined) {
  const isNumber = RegexpPatterns.numericRegex.test(entry) && toNumber(entry) > 0;
  if (entry && !isNumber) return i18n.t('common.form.validationNumber');
  return left && toNumber(entry) > Number(left.value)
    ? i18n.t('mySubventionRequestAmountScreen.textField.error', { value: showEuros(left.value) })
    : undefined;
}

const isExpense = (entry: string) => RegexpPatterns.decimalRegex.test(entry) && toNumber(entry) > 0;

/** Validates the total of the invoices. It has no maximum, as only the refund is capped. */
export const validateExpense = (i18n: I18n, entry: string) =>
  entry && !isExpense(entry) ? i18n.t('common.form.validationNumber') : undefined;

/** The refund for an expense: a share of it, or all, capped at what is left. */
export function getRefund(
  entry: string,
  left: Money | null | undefined,
  share: number | null | undefined,
): string {
  const refund = new Big(isExpense(entry) ? toNumber(entry) : 0).times(share || 1).round(2);
  return left && refund.gt(left.value) ? left.value : refund.toFixed();
}
