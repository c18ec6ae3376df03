const currencySign = '[£,$,€]';
const betweenNumbers = [
  `\\s?${currencySign}\\s*(?:[-,.]\\s*)?(?:${currencySign}\\s*)?`,
  `\\s*(?:[-,.]\\s*)?(?:${currencySign}\\s*)?`,
].join('|');

/**
 * One or more amounts, each with its currency signs and spaces. The lookaheads with backreferences
 * act as atomic groups: they prevent backtracking, so that matching stays linear.
 */
const amounts = new RegExp(
  [
    `^${currencySign}?\\s*(?=(\\d+))\\1`,
    `(?:(?=((?:${betweenNumbers})(?=\\d)))\\2(?=(\\d+))\\3)*`,
    `(?:\\s?${currencySign}\\s*(?:[-,.]\\s*)?|\\s*(?:[-,.]\\s*)?)$`,
  ].join(''),
);

const decimalNumber = /^(?:0\.(?:0[0-9]|[0-9]\d?)|[0-9]\d*(?:\.\d{1,2})?)(?:e[+-]?\d+)?$/;

/** What the forms accept. None has the `g` flag, so they keep no state between tests. */
export const RegexpPatterns = {
  emailValidation:
    /^(?:[a-zA-Z0-9!#$%&'*+/=?^_\x60{|}~-]+(?:\.[a-zA-Z0-9!#$%&'*+/=?^_\x60{|}~-]+)*|\x22(?:[\x01-\x08\x0b\x0c\x0e-\x1f!#-[]-\x7f\]|\\[\x01-\x09\x0b\x0c\x0e-\x7f])*\x22)@(?:[a-zA-Z0-9](?:[a-zA-Z0-9-]*[a-zA-Z0-9])?\.)+[a-zA-Z0-9](?:[a-zA-Z0-9-]*[a-zA-Z0-9])?$/,
  sharedDistributionAmountValidation: amounts,
  zipCodeValidation: /^\d+$/,
  phoneNumberValidation: /^(?:0)[0-9]{2,9}$/,
  nameValidation: /^[A-Za-z\xC0-\xFF]+(?: [A-Za-z\xC0-\xFF]+)*$/,
  cardNumberValidation: decimalNumber,
  spaceCurrency: /\s[£,$,€]/,
  currency: /[£,$,€]+/,
  space: /\s+/,
  decimal: /[.,]00$/,
  ibanValidation:
    /^AL\d{10}[0-9A-Z]{16}$|^AD\d{10}[0-9A-Z]{12}$|^AT\d{18}$|^BH\d{2}[A-Z]{4}[0-9A-Z]{14}$|^BE\d{14}$|^BA\d{18}$|^BG\d{2}[A-Z]{4}\d{6}[0-9A-Z]{8}$|^HR\d{19}$|^CY\d{10}[0-9A-Z]{16}$|^CZ\d{22}$|^DK\d{16}$|^FO\d{16}$|^GL\d{16}$|^DO\d{2}[0-9A-Z]{4}\d{20}$|^EE\d{18}$|^FI\d{16}$|^FR\d{12}[0-9A-Z]{11}\d{2}$|^GE\d{2}[A-Z]{2}\d{16}$|^DE\d{20}$|^GI\d{2}[A-Z]{4}[0-9A-Z]{15}$|^GR\d{9}[0-9A-Z]{16}$|^HU\d{26}$|^IS\d{24}$|^IE\d{2}[A-Z]{4}\d{14}$|^IL\d{21}$|^IT\d{2}[A-Z]\d{10}[0-9A-Z]{12}$|^[A-Z]{2}\d{5}[0-9A-Z]{13}$|^KW\d{2}[A-Z]{4}22!$|^LV\d{2}[A-Z]{4}[0-9A-Z]{13}$|^LB\d{6}[0-9A-Z]{20}$|^LI\d{7}[0-9A-Z]{12}$|^LT\d{18}$|^LU\d{5}[0-9A-Z]{13}$|^MK\d{5}[0-9A-Z]{10}\d{2}$|^MT\d{2}[A-Z]{4}\d{5}[0-9A-Z]{18}$|^MR13\d{23}$|^MU\d{2}[A-Z]{4}\d{19}[A-Z]{3}$|^MC\d{12}[0-9A-Z]{11}\d{2}$|^ME\d{20}$|^NL\d{2}[A-Z]{4}\d{10}$|^NO\d{13}$|^PL\d{10}[0-9A-Z]{,16}n$|^PT\d{23}$|^RO\d{2}[A-Z]{4}[0-9A-Z]{16}$|^SM\d{2}[A-Z]\d{10}[0-9A-Z]{12}$|^SA\d{4}[0-9A-Z]{18}$|^RS\d{20}$|^SK\d{22}$|^SI\d{17}$|^ES\d{22}$|^SE\d{22}$|^CH\d{7}[0-9A-Z]{12}$|^TN59\d{20}$|^TR\d{7}[0-9A-Z]{17}$|^AE\d{21}$|^GB\d{2}[A-Z]{4}\d{14}$/,
  ibanSepaValidation:
    /^(?:(?:IT|SM)\d{2}[A-Z]{1}\d{22}|NL\d{2}[A-Z]{4}\d{10}|LV\d{2}[A-Z]{4}\d{13}|(?:BG|GB|IE)\d{2}[A-Z]{4}\d{14}|GI\d{2}[A-Z]{4}\d{15}|RO\d{2}[A-Z]{4}\d{16}|MT\d{2}[A-Z]{4}\d{23}|NO\d{13}|(?:DK|FI|FO)\d{16}|SI\d{17}|(?:AT|EE|LU|LT)\d{18}|(?:HR|LI|CH)\d{19}|DE\d{20}|(?:CZ|ES|SK|SE)\d{22}|PT\d{23}|IS\d{24}|BE\d{14}|FR\d{2}\d{5}\d{5}[A-Z0-9]{11}\d{2})$/,
  bicValidation:
    /([a-zA-Z]{4})([a-zA-Z]{2})(([2-9a-zA-Z]{1})([0-9a-np-zA-NP-Z]{1}))((([0-9a-wy-zA-WY-Z]{1})([0-9a-zA-Z]{2}))|([xX]{3})|)/m,
  date: /^(0[1-9]|[12][0-9]|3[01])\/(0[1-9]|1[0-2])\/\d{4}$/,
  numericRegex: /^[0-9]+$/,
  decimalRegex: /^\d*[.,]?\d\d?$/,
  emptyShopDescriptionRegex: /^(\n)$/,
} as const;
