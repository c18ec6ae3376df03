import { Big } from 'big.js';

import { i18n } from '@/core/localization';

/** An amount as the gateway writes it: a decimal string and an ISO 4217 code. */
export type Money = { value: string; currency: string };

/** An amount from a query, any part of which may be missing. */
type MaybeMoney = { value?: string | null; currency?: string | null } | null | undefined;

/** `Intl.NumberFormat` throws on anything else. */
const isCurrency = (code: string | null | undefined): code is string =>
  /^[a-z]{3}$/i.test(code ?? '');

type FractionDigits = { min?: number; max?: number };

/** Null if the text is not a number. An empty text counts as zero. */
function toDecimal(value: string | number | null | undefined): Big | null {
  const text = String(value ?? '').trim();
  try {
    return new Big(text === '' ? 0 : text);
  } catch {
    return null;
  }
}

const toText = (amount: Big): string => (amount.eq(0) ? '0' : amount.toFixed());

/** Whole amounts show no cents unless the caller wants them. */
export function getFractionDigits(amount: number, dropWholeDecimals = true): FractionDigits {
  return dropWholeDecimals && Number.isInteger(amount) ? { min: 0, max: 0 } : {};
}

type EuroFormat = {
  group: string;
  point: string;
  format: (sign: string, digits: string) => string;
};

/** Euro formats of the app's languages: the first `Intl` formatter would slow down the start. */
const euroFormats: Record<string, EuroFormat | undefined> = {
  fr: { group: '\u202f', point: ',', format: (sign, digits) => `${sign}${digits}\u00a0€` },
  en: { group: ',', point: '.', format: (sign, digits) => `${sign}€${digits}` },
  nl: { group: '.', point: ',', format: (sign, digits) => `€\u00a0${sign}${digits}` },
};

/** Formats euros with up to two decimals; undefined for anything else, which is left to `Intl`. */
function formatEuros({ value, currency }: NonNullable<MaybeMoney>, dropWholeDecimals: boolean) {
  const euroFormat = currency === 'EUR' ? euroFormats[i18n.language] : undefined;
  const parts = /^(-?)(0|[1-9]\d{0,11})(?:\.(\d\d?))?$/.exec(value ?? '');
  if (!euroFormat || !parts) return undefined;
  const [, sign = '', whole = '', cents = ''] = parts;
  const digits = whole.replace(/\B(?=(\d{3})+$)/g, euroFormat.group);
  const isWhole = dropWholeDecimals && Number(cents) === 0;
  const decimals = isWhole ? '' : euroFormat.point + cents.padEnd(2, '0');
  return euroFormat.format(sign, digits + decimals);
}

/** A plain number with the language's decimal separator. */
export const formatDecimal = (number: string): string =>
  number.replace('.', euroFormats[i18n.language]?.point ?? '.');

const formatters = new Map<string, Intl.NumberFormat>();

/** Cached: creating a formatter is expensive, and a catalogue shows thousands of amounts. */
function getFormatter(
  currency: string,
  { min, max }: FractionDigits,
  currencyDisplay: 'symbol' | 'code',
): Intl.NumberFormat {
  const key = [i18n.language, currency, min, currencyDisplay].join();
  const cached = formatters.get(key);
  if (cached) return cached;
  const formatter = new Intl.NumberFormat(i18n.language, {
    style: 'currency',
    currency,
    currencyDisplay,
    minimumFractionDigits: min,
    maximumFractionDigits: max,
  });
  formatters.set(key, formatter);
  return formatter;
}

function format(money: MaybeMoney, dropWholeDecimals: boolean, display: 'symbol' | 'code') {
  if (!money?.value || !isCurrency(money.currency)) return undefined;
  const amount = toDecimal(money.value)?.toNumber();
  if (amount === undefined) return undefined;
  const digits = getFractionDigits(amount, dropWholeDecimals);
  return getFormatter(money.currency, digits, display).format(amount);
}

export const formatMoney = (money: MaybeMoney, dropWholeDecimals = true): string | undefined =>
  (money && formatEuros(money, dropWholeDecimals)) ?? format(money, dropWholeDecimals, 'symbol');

export const formatMoneyWithoutCurrency = (
  money: MaybeMoney,
  dropWholeDecimals = true,
): string | undefined =>
  format(money, dropWholeDecimals, 'code')
    ?.replace(/[a-z]{3}/i, '')
    .trim();

/** Above zero; with `strict` false zero counts too. */
export function isPositive(money: MaybeMoney, strict = true): boolean {
  const amount = toDecimal(money?.value);
  if (!amount) return false;
  return strict ? amount.gt(0) : amount.gte(0);
}

function combine(a: MaybeMoney, b: MaybeMoney, operation: 'plus' | 'minus'): Money | null {
  if (!a?.currency || a.currency !== b?.currency) return null;
  const left = toDecimal(a.value);
  const right = toDecimal(b.value);
  return left && right ? { value: toText(left[operation](right)), currency: a.currency } : null;
}

/** Null if the currencies differ: amounts are never converted. */
export const sum = (a: MaybeMoney, b: MaybeMoney): Money | null => combine(a, b, 'plus');

export const sub = (a: MaybeMoney, b: MaybeMoney): Money | null => combine(a, b, 'minus');

/**
 * Rounds up to the next cent. Takes a `Big`: with floating-point noise, an exact amount would be
 * rounded up to one cent more.
 */
export function roundUp(amount: Big): string {
  const rounded = amount.round(2, amount.gt(0) ? Big.roundUp : Big.roundDown);
  return rounded.eq(0) ? '0.00' : rounded.toFixed(2);
}

/** What is left of a wallet after an amount and its fee. */
export function calculateNewRemainingAmount(
  remaining: MaybeMoney,
  amount?: MaybeMoney,
  fee?: MaybeMoney,
): Money | undefined {
  const start = remaining && toDecimal(remaining.value);
  if (!start) return undefined;
  const remainder = start.minus(toDecimal(amount?.value) ?? 0).minus(toDecimal(fee?.value) ?? 0);
  return { value: roundUp(remainder), currency: remaining.currency ?? '' };
}

export function getAbsoluteMoney<Value extends { value?: string | null }>(money: Value) {
  return { ...money, value: toText(toDecimal(money.value)?.abs() ?? new Big(0)) };
}

export function getEndowmentCurrency(endowment?: { remainingAmount?: MaybeMoney } | null): string {
  const currency = endowment?.remainingAmount?.currency;
  return isCurrency(currency) ? currency : 'EUR';
}

export const getCurrencySymbol = (currency: string): string =>
  (formatMoney({ value: '0', currency }) ?? '').replace(/[\d\sA-Za-z.,]+/g, '');
