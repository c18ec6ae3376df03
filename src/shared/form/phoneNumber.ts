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

const FRANCE = '+33';
/** Italy, Ivory Coast, Benin, Congo: a leading 0 is a part of the number, and dialled from abroad too. */
const ownZero = ['+39', '+225', '+229', '+242'];

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** With one 0 in front, as most countries dial a number at home. */
const addZero = (prefix: string, number: string) =>
  ownZero.includes(prefix) ? number : `0${number.replace(/^0/, '')}`;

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
  const international = `+${digits.replace(/^00/, '')}`;
  const [phoneCountry = null] = countries
    .filter(({ prefix }) => international.startsWith(prefix))
    .sort((one, other) => other.prefix.length - one.prefix.length);
  if (!phoneCountry) return { phoneCountry, phoneNumber: digits };
  const { prefix } = phoneCountry;
  return { phoneCountry, phoneNumber: addZero(prefix, international.slice(prefix.length)) };
}

/** What was typed, with a "+" before the prefix if it has one: elsewhere the same digits are no prefix. */
function readPrefix(country: string, typed: string): string {
  const dialled = typed.replace(/[^\d+]/g, '').replace(/^00/, '+');
  // All of North America is +1 and ten digits; people write the 1 or leave it out.
  return country.startsWith('+1') ? dialled.replace(/^[01]?(\d{10})$/, '+1$1') : dialled;
}

/**
 * As it is dialled inside the country, however it was typed: "+33 6 12…" in France is "0612…". Another
 * country's number keeps its "+".
 */
export function toNationalNumber(country: CountryCode | null, typed: string): string {
  const { prefix } = country ?? { prefix: '+' };
  const dialled = readPrefix(prefix, typed);
  if (dialled.startsWith(prefix)) return addZero(prefix, dialled.slice(prefix.length));
  // Elsewhere many numbers have no 0 that could be forgotten.
  return dialled.startsWith('+') || prefix === FRANCE ? dialled : addZero(prefix, dialled);
}

/** The number as the gateway stores it: its country's prefix, and no 0 that is dialled at home only. */
export function joinPhoneNumber({ phoneCountry, phoneNumber }: PhoneValues): string {
  if (!phoneNumber) return '';
  const { prefix } = phoneCountry ?? { prefix: '' };
  const national = toNationalNumber(phoneCountry, phoneNumber);
  return prefix + (ownZero.includes(prefix) ? national : national.replace(/^0/, ''));
}

/** Of a whole number, prefix included, anywhere in the world. */
const MOST_DIGITS = 15;
const MOST_DIGITS_IN_FRANCE = 11;

/** Whether a number can be dialled inside a country, and is not too long. */
export function isNumberOf(country: CountryCode | null, phoneNumber: string): boolean {
  if (/\p{L}/u.test(phoneNumber)) return false;
  const isFrench = country?.prefix === FRANCE;
  const pattern = isFrench ? /^0\d{2,}$/ : /^\d{3,}$/;
  if (!pattern.test(toNationalNumber(country, phoneNumber))) return false;
  const digits = digitsOf(joinPhoneNumber({ phoneCountry: country, phoneNumber }));
  return digits.length <= (isFrench ? MOST_DIGITS_IN_FRANCE : MOST_DIGITS);
}
