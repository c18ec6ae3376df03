import { Big } from 'big.js';

import { formatMoneyWithoutCurrency } from '@/shared/format';

import type { Rule } from './rules';

/** What of a typed or pasted text is an amount: "1 234,50 €" becomes "1234,50". */
export function cleanAmount(text: string): string {
  const kept = text.replace(/[^\d.,]/g, '');
  const separator = Math.max(kept.lastIndexOf('.'), kept.lastIndexOf(','));
  if (separator < 0) return kept;
  const whole = kept.slice(0, separator).replace(/\D/g, '');
  return whole + kept.slice(separator, separator + 3);
}

/** A cleaned amount as the gateway writes it, with a point. */
export const toAmountValue = (text: string): string =>
  text.replace(',', '.').replace(/\.$/, '') || '0';

const write = (amount: number | string) =>
  formatMoneyWithoutCurrency({ value: String(amount), currency: 'EUR' }) ?? '';

export const amountBetween =
  (least: number | string, most: number | string): Rule =>
  (text, i18n) => {
    const amount = new Big(toAmountValue(text));
    if (amount.lt(least)) {
      return i18n.t('common.form.validationAmountInferior', { amount: write(least) });
    }
    return amount.gt(most)
      ? i18n.t('common.form.validationAmountSuperior', { amount: write(most) })
      : undefined;
  };
