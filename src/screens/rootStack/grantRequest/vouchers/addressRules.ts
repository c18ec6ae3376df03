import { PacPerkUtilisationAncvPaperDomicileAddressCountry as Country } from '@/graphql/schema';
import type { Rule } from '@/shared/form';
import { RegexpPatterns } from '@/shared/format';

export type CountryName = keyof typeof Country;

export const countryNames = Object.keys(Country) as CountryName[];

export const noLongerThan =
  (value: number): Rule =>
  (text, i18n) =>
    text.length > value ? i18n.t('mySubventionAncvAddressScreen.maxError', { value }) : undefined;

/** Postal codes are digits; only Andorra's begin with letters. */
export const isPostalCodeOf =
  (country: CountryName | null): Rule =>
  (text, i18n) => {
    const mayHaveLetters = !country || country === 'Andorre';
    const digits = mayHaveLetters ? text.replace(/^AD/, '') : text;
    return RegexpPatterns.numericRegex.test(digits)
      ? undefined
      : i18n.t('common.form.validationNumber');
  };
