/** How many digits a card's number has; the first that fits counts, and most have 16. */
const lengths: [firstDigits: RegExp, length: number][] = [
  [/^3[47]/, 15],
  [/^3[0689]/, 14],
];

const lengthOf = (digits: string) => lengths.find(([first]) => first.test(digits))?.[1] ?? 16;

/** Twice every second digit, from the right, makes a sum that ends in 0: most slips break it. */
function hasRightSum(digits: string): boolean {
  const sum = [...digits].reverse().reduce((total, digit, place) => {
    const value = Number(digit) * (place % 2 === 0 ? 1 : 2);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}

/** A whole card number without a slip of the finger. */
export const isCardNumber = (digits: string): boolean =>
  /^\d+$/.test(digits) && digits.length === lengthOf(digits) && hasRightSum(digits);

/** The network that a number's first digits tell, before anybody is asked about them. */
export function findBrand(digits: string): 'visa' | 'mastercard' | undefined {
  if (digits.startsWith('4')) return 'visa';
  const first = Number(digits.slice(0, 4).padEnd(4, '0'));
  const isMastercard = (first >= 5100 && first < 5600) || (first >= 2221 && first <= 2720);
  return isMastercard ? 'mastercard' : undefined;
}

export type Expiry = { expiryMonth: string; expiryYear: string };

/** Cards are issued for a few years; a later year is a slip. */
const LONGEST_LIFE = 19;

/** Month and year of "MM/YY", if a card that ends then can still pay: it does to the month's end. */
export function readExpiry(text: string, now: number): Expiry | undefined {
  const [, expiryMonth, expiryYear] = /^(0[1-9]|1[0-2])\/(\d\d)$/.exec(text) ?? [];
  if (!expiryMonth || !expiryYear) return undefined;
  const end = new Date(2000 + Number(expiryYear), Number(expiryMonth), 1);
  const isTooFar = end.getFullYear() > new Date(now).getFullYear() + LONGEST_LIFE;
  return end.getTime() > now && !isTooFar ? { expiryMonth, expiryYear } : undefined;
}
