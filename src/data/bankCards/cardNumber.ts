/** Card number lengths by leading digits; the first match wins. All other cards have 16 digits. */
const lengths: [firstDigits: RegExp, length: number][] = [
  [/^3[47]/, 15],
  [/^3[0689]/, 14],
];

const getExpectedLength = (digits: string) =>
  lengths.find(([firstDigits]) => firstDigits.test(digits))?.[1] ?? 16;

/** Luhn check: catches most typos. */
function passesLuhnCheck(digits: string): boolean {
  const sum = [...digits].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 === 0 ? 1 : 2);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}

/** A complete card number that passes the Luhn check. */
export const isCardNumber = (digits: string): boolean =>
  /^\d+$/.test(digits) && digits.length === getExpectedLength(digits) && passesLuhnCheck(digits);

/** Guesses the network while the number is being typed, without a request. */
export function findBrand(digits: string): 'visa' | 'mastercard' | undefined {
  if (digits.startsWith('4')) return 'visa';
  const first = Number(digits.slice(0, 4).padEnd(4, '0'));
  const isMastercard = (first >= 5100 && first < 5600) || (first >= 2221 && first <= 2720);
  return isMastercard ? 'mastercard' : undefined;
}

export type Expiry = { expiryMonth: string; expiryYear: string };

/** In years. An expiry date further away is a typo. */
const MAX_YEARS_VALID = 19;

/** Parses "MM/YY"; undefined if invalid, expired (at the month's end) or too far in the future. */
export function readExpiry(text: string, now: number): Expiry | undefined {
  const [, expiryMonth, expiryYear] = /^(0[1-9]|1[0-2])\/(\d\d)$/.exec(text) ?? [];
  if (!expiryMonth || !expiryYear) return undefined;
  const end = new Date(2000 + Number(expiryYear), Number(expiryMonth), 1);
  const isTooFar = end.getFullYear() > new Date(now).getFullYear() + MAX_YEARS_VALID;
  return end.getTime() > now && !isTooFar ? { expiryMonth, expiryYear } : undefined;
}
