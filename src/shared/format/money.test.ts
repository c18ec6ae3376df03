/*
 * Checks how amounts are shown and calculated. Euros in French, English and Dutch take a
 * handwritten path and everything else goes through `Intl`, so the tests compare both paths and
 * expect the same text. The arithmetic tests cover decimal precision, missing amounts and mixed
 * currencies.
 */
import { Big } from 'big.js';

import { i18n } from '@/core/localization';

import {
  calculateNewRemainingAmount,
  formatMoney,
  formatMoneyWithoutCurrency,
  isPositive,
  roundUp,
  sub,
  sum,
} from './money';

const eur = (value: string) => ({ value, currency: 'EUR' });
/**
 * `Intl` and the euro formats use no-break spaces, which `\s` matches too; plain ones keep the
 * expected texts readable.
 */
const normaliseSpaces = (text?: string) => text?.replace(/\s/g, ' ');

// German is not among the handwritten euro formats, so its row goes through `Intl`.
test.each([
  ['fr', '12', true, '12 €'],
  ['fr', '12.00', true, '12 €'],
  ['fr', '12', false, '12,00 €'],
  ['fr', '1234.5', true, '1 234,50 €'],
  ['en', '1234.5', true, '€1,234.50'],
  ['nl', '1234.5', true, '€ 1.234,50'],
  ['de', '1234.5', true, '1.234,50 €'],
])('in %s, formats %s (drop cents: %s) as %s', async (language, value, dropCents, text) => {
  await i18n.changeLanguage(language);
  expect(normaliseSpaces(formatMoney(eur(value), dropCents))).toBe(text);
});

test.each(['fr', 'en', 'nl'])('%s formats euros exactly like toLocaleString', async (language) => {
  await i18n.changeLanguage(language);
  // Three decimals, 13 digits, `1e3`, `007` and `.5` do not fit the handwritten format's pattern
  // and test the fallback to `Intl`.
  const values = `0 -0 0.0 -0.00 0.05 -0.5 7 12.3 12.30 99.99 100 -100 999.90 1000 -1000.1 12345.67
    123456 1234567.89 -9876543210.1 999999999999.99 1000000000000 1.005 2.675 -0.001 0.999 1e3 007 .5`;
  for (const value of values.split(/\s+/)) {
    const format = (digits?: number) =>
      Number(value).toLocaleString(language, {
        style: 'currency',
        currency: 'EUR',
        minimumFractionDigits: digits,
        maximumFractionDigits: digits,
      });
    expect(formatMoney(eur(value), false)).toBe(format());
    // Undefined digits leave the currency's default, two for euros.
    expect(formatMoney(eur(value))).toBe(format(Number.isInteger(Number(value)) ? 0 : undefined));
  }
});

test('returns no text for an invalid amount', async () => {
  await i18n.changeLanguage('fr');
  // `Big` throws on the comma in "1,5", and "EURO" is stopped before `Intl` could throw on it.
  expect(
    [undefined, eur(''), { value: '3' }, { value: '3', currency: 'EURO' }, eur('1,5')].map(
      (money) => formatMoney(money),
    ),
  ).toEqual(Array(5).fill(undefined));
  expect(normaliseSpaces(formatMoneyWithoutCurrency(eur('1234.5')))).toBe('1 234,50');
});

test('adds amounts in decimals, never across currencies', () => {
  // As binary floating-point numbers, 0.1 + 0.2 would give 0.30000000000000004.
  expect(sum(eur('0.1'), eur('0.2'))).toEqual(eur('0.3'));
  expect(sub(eur('10.10'), eur('10.1'))).toEqual(eur('0'));
  expect(sum(eur('10'), { value: '5', currency: 'USD' })).toBeNull();
  expect(sum(eur('10'), undefined)).toBeNull();
});

// Up means towards positive infinity, so -1.239 loses its last digit and becomes -1.23. A result
// of zero carries no minus sign.
test.each([
  [69.9, '69.90'],
  [1.001, '1.01'],
  [2, '2.00'],
  [-1.239, '-1.23'],
  [-0.001, '0.00'],
])('%s rounds up to %s', (amount, text) => expect(roundUp(new Big(amount))).toBe(text));

test('calculates the remaining balance', () => {
  expect(calculateNewRemainingAmount(eur('100'), eur('30.1'), eur('0.2'))).toEqual(eur('69.70'));
  // Without a starting balance there is no result, whereas a missing amount or fee counts as zero.
  expect(calculateNewRemainingAmount(undefined, eur('30'))).toBeUndefined();
  expect([isPositive(eur('0')), isPositive(eur('0'), false), isPositive(undefined)]).toEqual([
    false,
    true,
    false,
  ]);
});
