import { Big } from 'big.js';

import { formatMoneyWithoutCurrency } from '@/shared/format';

import type { Rule } from './rules';

/** Drops what can't belong to an amount: "1 234,50 €" becomes "1234,50". */
export const sanitiseAmount = (text: string): string => text.replace(/[^\d.,]/g, '');

/** Rejects "1,234", which means 1234 to some and 1.234 to others: never guess with money. */
export const isAmount: Rule = (text, i18n) =>
  /^\d+([.,]\d{0,2})?$/.test(text) ? undefined : i18n.t('common.form.validationAmount');

/** Converts a valid amount to the gateway's format, with a decimal point. */
export const toAmountValue = (text: string): string =>
  text.replace(',', '.').replace(/\.$/, '') || '0';

const formatLimit = (amount: number | string) =>
  formatMoneyWithoutCurrency({ value: String(amount), currency: 'EUR' }) ?? '';

export const amountBetween =
  (min: number | string, max: number | string): Rule =>
  (text, i18n) => {
    const amount = new Big(toAmountValue(text));
    if (amount.lt(min)) {
      return i18n.t('common.form.validationAmountInferior', { amount: formatLimit(min) });
    }
    return amount.gt(max)
      ? i18n.t('common.form.validationAmountSuperior', { amount: formatLimit(max) })
      : undefined;
  };
