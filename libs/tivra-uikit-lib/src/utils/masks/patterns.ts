import { ibanPattern } from './ibanPattern';

const amount = String.raw`[£,$€]?\s*\d+(?:[,.]\d+)?\s?[£,$€]?\s*[-,.]?\s*`;

const decimalNumber = /^(?:0\.(?:0[0-9]|[0-9]\d?)|[0-9]\d*(?:\.\d{1,2})?)(?:e[+-]?\d+)?$/;

const localPart = String.raw`[\w!#$%&'*+/=?^{|}~\x60-]+(?:\.[\w!#$%&'*+/=?^{|}~\x60-]+)*`;
const quotedLocalPart = String.raw`"(?:[\x01-\x08\x0b\x0c\x0e-\x1f!#-[\]-\x7f]|\\[\x01-\x09\x0b\x0c\x0e-\x7f])*"`;
const domainLabel = '[A-Za-z0-9]+(?:-+[A-Za-z0-9]+)*';

/** Must be fast for any input, as they run on every key press. */
export const Patterns = {
  emailValidation: new RegExp(
    String.raw`^(?:${localPart}|${quotedLocalPart})@${domainLabel}(?:\.${domainLabel})+$`,
  ),
  // The lookahead makes the group atomic, which prevents catastrophic backtracking.
  sharedDistributionAmountValidation: new RegExp(String.raw`^(?:(?=(${amount}))\1)+$`),
  zipCodeValidation: decimalNumber,
  phoneNumberValidation: /^(?:0)[0-9]{2,9}$/,
  nameValidation: /^[A-Za-z\xC0-\xFF]+(?: [A-Za-z\xC0-\xFF]+)*$/,
  cardNumberValidation: decimalNumber,
  spaceCurrency: /\s[£,$€]/,
  currency: /[£,$€]+/,
  space: /\s+/,
  decimal: /[.,]00$/,
  ibanValidation: ibanPattern,
  ibanSepaValidation:
    /^(?:((?:IT|SM)\d{2}[A-Z]{1}\d{22})|(NL\d{2}[A-Z]{4}\d{10})|(LV\d{2}[A-Z]{4}\d{13})|((?:BG|GB|IE)\d{2}[A-Z]{4}\d{14})|(GI\d{2}[A-Z]{4}\d{15})|(RO\d{2}[A-Z]{4}\d{16})|(MT\d{2}[A-Z]{4}\d{23})|(NO\d{13})|((?:DK|FI|FO)\d{16})|((?:SI)\d{17})|((?:AT|EE|LU|LT)\d{18})|((?:HR|LI|CH)\d{19})|((?:DE)\d{20})|((?:CZ|ES|SK|SE)\d{22})|(PT\d{23})|((?:IS)\d{24})|((?:BE)\d{14})|((?:FR|MC|GR)\d{25})|((?:PL|HU|CY)\d{26}))$/,
  bicValidation: withStatelessTest(
    /([a-zA-Z]{4})([a-zA-Z]{2})(([2-9a-zA-Z]{1})([0-9a-np-zA-NP-Z]{1}))((([0-9a-wy-zA-WY-Z]{1})([0-9a-zA-Z]{2}))|([xX]{3})|)/gm,
  ),
  date: /^(0[1-9]|[12][0-9]|3[01])\/(0[1-9]|1[0-2])\/\d{4}$/,
  smallDate: /^(0[1-9]|1[0-2])\/\d{2}$/,
  numericRegex: /^[0-9]+$/,
  decimalRegex: /^\d*[.,]?\d\d?$/,
};

/** With the `g` flag, `test` continues from the last match. Makes it start afresh. */
function withStatelessTest(pattern: RegExp): RegExp {
  return Object.assign(pattern, { test: (text: string) => text.search(pattern) >= 0 });
}
