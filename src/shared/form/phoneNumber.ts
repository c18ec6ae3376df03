/** A country as phone numbers know it: alpha-2 code, and prefix with its "+". */
export interface CountryCode {
  iso: string;
  prefix: string;
}

export interface PhoneValues {
  phoneCountry: CountryCode | null;
  /** As it is dialled inside the country, with its leading 0, or as the user has typed it. */
  phoneNumber: string;
}

const digitsOf = (text: string) => text.replace(/\D/g, '');

/**
 * Takes a stored number apart. Its prefix stands at the start, after "+", "00" or nothing, and the
 * longest that fits counts. A number with a single 0 is one of the user's country, which only the
 * user knows.
 */
export function splitPhoneNumber(
  stored: string | null | undefined,
  countries: readonly CountryCode[],
): PhoneValues {
  const digits = digitsOf(stored ?? '');
  if (/^0(?!0)/.test(digits)) return { phoneCountry: null, phoneNumber: digits };
  const international = digits.replace(/^00/, '');
  const [phoneCountry = null] = countries
    .filter(({ prefix }) => international.startsWith(digitsOf(prefix)))
    .sort((one, other) => other.prefix.length - one.prefix.length);
  if (!phoneCountry) return { phoneCountry, phoneNumber: digits };
  const national = international.slice(digitsOf(phoneCountry.prefix).length);
  return { phoneCountry, phoneNumber: `0${national.replace(/^0/, '')}` };
}

/** As it is dialled inside the country, however it was typed: "+33 6 12…" in France is "0612…". */
export const toNationalNumber = (country: CountryCode | null, typed: string): string =>
  splitPhoneNumber(typed, country ? [country] : []).phoneNumber;

/** The number as the gateway stores it: its country's prefix, and no 0 after it. */
export const joinPhoneNumber = ({ phoneCountry, phoneNumber }: PhoneValues): string =>
  phoneNumber &&
  `${phoneCountry?.prefix ?? ''}${toNationalNumber(phoneCountry, phoneNumber).replace(/^0/, '')}`;

/** Of a whole number, prefix included, anywhere in the world. */
const MOST_DIGITS = 15;
const MOST_DIGITS_IN_FRANCE = 11;

/** Whether a number can be dialled inside a country: with its leading 0, and not too long. */
export function isNumberOf(country: CountryCode | null, phoneNumber: string): boolean {
  if (/\p{L}/u.test(phoneNumber)) return false;
  if (!/^0\d{2,}$/.test(toNationalNumber(country, phoneNumber))) return false;
  const digits = digitsOf(joinPhoneNumber({ phoneCountry: country, phoneNumber }));
  return digits.length <= (country?.prefix === '+33' ? MOST_DIGITS_IN_FRANCE : MOST_DIGITS);
}
