/** An ISO alpha-2 code, and a dialling prefix with its "+". */
export interface CountryCode {
  iso: string;
  prefix: string;
}

export interface PhoneValues {
  phoneCountry: CountryCode | null;
  /** In national format with its leading 0, or as the user typed it. */
  phoneNumber: string;
}

const FRANCE = '+33';
/** Italy, Ivory Coast, Benin, Congo: a leading 0 belongs to the number, even from abroad. */
const prefixesKeepingZero = ['+39', '+225', '+229', '+242'];

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Adds the leading 0 that most countries use for national calls. */
const addZero = (prefix: string, number: string) =>
  prefixesKeepingZero.includes(prefix) ? number : `0${number.replace(/^0/, '')}`;

/**
 * Splits a stored number into its country and the national number. The prefix may follow "+", "00"
 * or nothing; the longest match wins. A number with a single leading 0 has no prefix, so only the
 * user knows its country.
 */
export function splitPhoneNumber(
  stored: string | null | undefined,
  countries: readonly CountryCode[],
): PhoneValues {
  const digits = digitsOf(stored ?? '');
  if (/^0(?!0)/.test(digits)) return { phoneCountry: null, phoneNumber: digits };
  const international = `+${digits.replace(/^00/, '')}`;
  const [phoneCountry = null] = countries
    .filter(({ prefix }) => international.startsWith(prefix))
    .sort((a, b) => b.prefix.length - a.prefix.length);
  if (!phoneCountry) return { phoneCountry, phoneNumber: digits };
  const { prefix } = phoneCountry;
  return { phoneCountry, phoneNumber: addZero(prefix, international.slice(prefix.length)) };
}

/** Removes separators. The result starts with "+" if the number includes a country's prefix. */
function normaliseNumber(country: string, typed: string): string {
  const dialled = typed.replace(/[^\d+]/g, '').replace(/^00/, '+');
  // North American numbers are +1 and ten digits; users may type the 1 or leave it out.
  return country.startsWith('+1') ? dialled.replace(/^[01]?(\d{10})$/, '+1$1') : dialled;
}

/**
 * Converts a typed number to national format: in France, "+33 6 12…" becomes "0612…". Numbers of
 * other countries keep their "+".
 */
export function toNationalNumber(country: CountryCode | null, typed: string): string {
  const { prefix } = country ?? { prefix: '+' };
  const dialled = normaliseNumber(prefix, typed);
  if (dialled.startsWith(prefix)) return addZero(prefix, dialled.slice(prefix.length));
  // In France a missing 0 is a typo and must fail validation. Elsewhere many numbers have none.
  return dialled.startsWith('+') || prefix === FRANCE ? dialled : addZero(prefix, dialled);
}

/** The gateway's format: the country's prefix, and no 0 that is only dialled nationally. */
export function joinPhoneNumber({ phoneCountry, phoneNumber }: PhoneValues): string {
  if (!phoneNumber) return '';
  const { prefix } = phoneCountry ?? { prefix: '' };
  const national = toNationalNumber(phoneCountry, phoneNumber);
  return prefix + (prefixesKeepingZero.includes(prefix) ? national : national.replace(/^0/, ''));
}

/** International maximum, prefix included. */
const MAX_DIGITS = 15;
const MAX_DIGITS_IN_FRANCE = 11;

/** Whether this is a plausible number in the given country. */
export function isValidPhoneNumber(country: CountryCode | null, phoneNumber: string): boolean {
  if (/\p{L}/u.test(phoneNumber)) return false;
  const isFrench = country?.prefix === FRANCE;
  const pattern = isFrench ? /^0\d{2,}$/ : /^\d{3,}$/;
  if (!pattern.test(toNationalNumber(country, phoneNumber))) return false;
  const digits = digitsOf(joinPhoneNumber({ phoneCountry: country, phoneNumber }));
  return digits.length <= (isFrench ? MAX_DIGITS_IN_FRANCE : MAX_DIGITS);
}
