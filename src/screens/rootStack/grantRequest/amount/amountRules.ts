import { Big } from 'big.js';

import type { I18n } from '@/i18n';
import { formatMoney, RegexpPatterns, type Money } from '@/shared/format';

export const toNumber = (entry: string) => Number(entry.replace(',', '.'));

export const formatEuros = (value: number | string) =>
  formatMoney({ value: String(value), currency: 'EUR' }) ?? '';

/** Validates an amount in whole euros, up to `remaining`. Returns an error message, if any. */
export function validateAmount(i18n: I18n, entry: string, remaining: Money | null | undefined) {
  const isNumber = RegexpPatterns.numericRegex.test(entry) && toNumber(entry) > 0;
  if (entry && !isNumber) return i18n.t('common.form.validationNumber');
  return remaining && toNumber(entry) > Number(remaining.value)
    ? i18n.t('mySubventionRequestAmountScreen.textField.error', {
        value: formatEuros(remaining.value),
      })
    : undefined;
}

const isExpense = (entry: string) => RegexpPatterns.decimalRegex.test(entry) && toNumber(entry) > 0;

/** Validates the total of the invoices. It has no maximum, as only the refund is capped. */
export const validateExpense = (i18n: I18n, entry: string) =>
  entry && !isExpense(entry) ? i18n.t('common.form.validationNumber') : undefined;

/** The refund for an expense: a share of it (as a fraction), or all, capped at `remaining`. */
export function getRefund(
  entry: string,
  remaining: Money | null | undefined,
  share: number | null | undefined,
): string {
  const refund = new Big(isExpense(entry) ? toNumber(entry) : 0).times(share || 1).round(2);
  return remaining && refund.gt(remaining.value) ? remaining.value : refund.toFixed();
}
