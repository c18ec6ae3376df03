import type { Mask } from './mask';

const digit = /[0-9]/;
const separator = ' / ';

/** '31 / 12 / 2024' */
export function DATE_DDMMYYYY(text = ''): Mask {
  const digits = digitsOf(text);
  return [
    /[0-3]/,
    secondDayDigit(digits[0]),
    separator,
    /[01]/,
    secondMonthDigit(digits[2]),
    separator,
    digit,
    digit,
    digit,
    digit,
  ];
}

/** '12 / 25' */
export function DATE_MMYY(text = ''): Mask {
  return [/[01]/, secondMonthDigit(digitsOf(text)[0]), separator, digit, digit];
}

function digitsOf(text: string) {
  return text.replace(/\D/g, '');
}

function secondDayDigit(first?: string) {
  if (first === '3') return /[01]/;
  return first === '0' ? /[1-9]/ : digit;
}

function secondMonthDigit(first?: string) {
  if (first === '1') return /[0-2]/;
  return first === '0' ? /[1-9]/ : digit;
}
