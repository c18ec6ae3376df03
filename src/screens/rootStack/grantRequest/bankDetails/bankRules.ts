import type { Rule } from '@/shared/form';

const countries =
  'AD AE AL AT AZ BA BE BG BH CH CR CY CZ DE DK DO EG ES FI FO FR GB GE GI GL GR GT HR HU IE IL IQ ' +
  'IR IS IT JO KW KZ LB LI LT LU LY MA MC MD ME MK MR MT MU MZ NL NO PK PL PS PT QA RO RS SA SE SI ' +
  'SK SM TN TR UA VA VG YE';
const acceptedCountries = new Set(countries.split(' '));

/** Normalises an IBAN or BIC to upper case without spaces. */
export const formatBankCode = (text: string): string => text.replace(/\s/g, '').toUpperCase();

/** ISO 7064 MOD 97-10, over the code with its first four characters moved to the end. */
function hasValidCheckDigits(iban: string): boolean {
  const digits = [...iban.slice(4), ...iban.slice(0, 4)]
    .map((character) => parseInt(character, 36))
    .join('');
  return [...digits].reduce((remainder, digit) => (remainder * 10 + Number(digit)) % 97, 0) === 1;
}

export const isIban: Rule = (text, i18n) =>
  /^[A-Z]{2}\d{2}[A-Z\d]{1,30}$/.test(text) &&
  acceptedCountries.has(text.slice(0, 2)) &&
  hasValidCheckDigits(text)
    ? undefined
    : i18n.t('common.form.validationIban');

/** Bank, country and location codes, then an optional branch code, which isn't checked. */
export const isBic: Rule = (text, i18n) =>
  /^[A-Z]{6}[A-Z\d]{2}(.{3})?$/i.test(text) ? undefined : i18n.t('common.form.validationBic');
