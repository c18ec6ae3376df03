import type { Mask } from './mask';
import { splitGroups } from './splitGroups';

const digit = /[0-9]/;
const separator = ' / ';

/** '31 / 12 / 2024' */
export function DATE_DDMMYYYY(text = ''): Mask {
  const [day = '', month = day.slice(2)] = splitGroups(text, separator, 3).map(digitsOf);
  return [
    /[0-3]/,
    secondDayDigit(day[0]),
    separator,
    /[01]/,
    secondMonthDigit(month[0]),
    separator,
    digit,
    digit,
    digit,
    digit,
  ];
}

/** A month with a four-digit year, as users may paste it. */
const monthWithLongYear = /^\s*(0[1-9]|1[0-2])\s*\/\s*\d\d(\d\d)\s*$/;

/** '12 / 25' */
export function DATE_MMYY(text = ''): Mask {
  const [, month, year] = monthWithLongYear.exec(text) ?? [];
  if (month && year) return [month + separator + year];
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
