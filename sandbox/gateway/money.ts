/** The ledger works in whole cents; only responses carry amounts as decimal strings. */
export type Money = { value: string; currency: string };

export const toMoney = (cents: number): Money => {
  const sign = cents < 0 ? '-' : '';
  const digits = String(Math.abs(Math.round(cents))).padStart(3, '0');
  const euros = digits.slice(0, -2);
  const decimals = digits.slice(-2);
  return {
    value: decimals === '00' ? `${sign}${euros}` : `${sign}${euros}.${decimals}`,
    currency: 'EUR',
  };
};

/** Cents of an amount in euros with at most two decimals; undefined for anything else. */
export const toCents = (money: Money | null | undefined): number | undefined => {
  const match = /^(\d{1,9})(?:\.(\d{1,2}))?$/.exec(money?.value.trim() ?? '');
  if (!match || money?.currency !== 'EUR') return undefined;
  return Number(match[1]) * 100 + Number((match[2] ?? '').padEnd(2, '0'));
};

/**
 * A share of an amount, rounded up to the cent like the app's discounts. `toPrecision` removes
 * floating-point noise that would round up by a cent too much.
 */
export const shareOf = (cents: number, ratio: number): number =>
  Math.ceil(Number((cents * ratio).toPrecision(12)));
