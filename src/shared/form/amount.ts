import { Big } from 'big.js';

import { formatMoneyWithoutCurrency } from '@/shared/format';

import type { Rule } from './rules';

/** What of a typed or pasted text can belong to an amount: "1 234,50 €" becomes "1234,50". */
export const keepAmount = (text: string): string => text.replace(/[^\d.,]/g, '');

/** "1,234" is a thousand to some and a little more than one to others: nobody guesses with money. */
export const isAmount: Rule = (text, i18n) =>
  /^\d+([.,]\d{0,2})?$/.test(text) ? undefined : i18n.t('common.form.validationAmount');

/** A valid amount as the gateway writes it, with a point. */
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
