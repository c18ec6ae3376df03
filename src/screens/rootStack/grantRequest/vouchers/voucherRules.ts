import type { AncvPaperDistribution } from '@/data/grants';
import type { I18n } from '@/i18n';
import { RegexpPatterns, type Money } from '@/shared/format';

import { formatEuros, toNumber } from '../amount/amountRules';

/** The face values of paper vouchers, in euros. */
export const denominations = [10, 20, 25, 50] as const;
export type Denomination = (typeof denominations)[number];

export type Counts = Required<AncvPaperDistribution>;
export const noVouchers: Counts = {
  denomination10: 0,
  denomination20: 0,
  denomination25: 0,
  denomination50: 0,
};

export const getTotal = (counts: Counts): number =>
  denominations.reduce((sum, value) => sum + value * counts[`denomination${value}`], 0);

const MAX_COUNT = 99;

/** The count after a key press; `digit` is empty for the delete key. */
export const applyKeyPress = (count: number, digit: string): number =>
  digit ? Math.min(Number(`${count}${digit}`), MAX_COUNT) : Math.floor(count / 10);

const STEP = 10;

/** Validates an amount in digital vouchers, which come in multiples of €10, up to `remaining`. */
export function validateVoucherAmount(
  i18n: I18n,
  entry: string,
  remaining: Money | null | undefined,
): string | undefined {
  if (!entry) return undefined;
  const amount = toNumber(entry);
  if (!RegexpPatterns.numericRegex.test(entry) || amount === 0) {
    return i18n.t('common.form.validationNumber');
  }
  const max = remaining ? Number(remaining.value) : Infinity;
  if (amount > max) {
    return i18n.t('mySubventionAncvRequestConnectScreen.textField.error', {
      value: formatEuros(max),
    });
  }
  if (amount % STEP === 0) return undefined;
  const lower = amount - (amount % STEP);
  const [first, second] = [lower, lower + STEP].filter((value) => value > 0 && value <= max);
  if (!first) return i18n.t('mySubventionAncvRequestConnectScreen.textField.description');
  return second
    ? i18n.t('mySubventionAncvRequestConnectScreen.textField.errorMultipleAmount', {
        min: formatEuros(first),
        max: formatEuros(second),
      })
    : i18n.t('mySubventionAncvRequestConnectScreen.textField.errorSingleAmount', {
        value: formatEuros(first),
      });
}
