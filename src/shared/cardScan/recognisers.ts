/** The lines of text recognised in a photo of a card, from top to bottom. */
type Lines = readonly string[];

const visa = /^4\d{15}$/;
const mastercard = /^(5[1-5]\d{2}|222[1-9]|22[3-9]\d|2[3-6]\d{2}|27[01]\d|2720)\d{12}$/;
/** Not anchored: the camera may read more digits on the same line. */
const americanExpress = /3[47]\d{13}/;

const isCardNumber = (digits: string) =>
  [visa, mastercard, americanExpress].some((pattern) => pattern.test(digits));

/** The digits of the last line that contains a card number, or an empty string. */
export const findCardNumber = (lines: Lines): string =>
  lines.map((line) => line.replace(/\D/g, '')).findLast(isCardNumber) ?? '';

export const getLastFourDigitsOfCardNumber = (lines: Lines): string =>
  findCardNumber(lines).slice(-4);

/** The nine-digit id of one of our own cards: the first one that stands alone. */
export function findCardIdNumber(lines: Lines): string | null {
  const standaloneId = /\b\d{9}\b/;
  return lines.map((line) => standaloneId.exec(line)?.[0]).find(Boolean) ?? null;
}

/** The first line that is a month and a year, and nothing else. */
export const findExpiryDate = (lines: Lines): string | null =>
  lines.find((line) => /^(0[1-9]|1[0-2])\/?(\d{4}|\d{2})$/.test(line)) ?? null;

export type CardExpiry = { expiryMonth: string | null; expiryYear: string | null };

/** "12/27", "12/2027", "12-27" and "1227" are December 2027. */
export function getExpiryMonthAndYear(text: string | null | undefined): CardExpiry {
  const [, month = '', year = ''] =
    /^(\d{1,2})\d*[/-].*?(\d{2})$/.exec(text ?? '') ??
    /^(\d{2})\d*?(\d{2})$/.exec(text ?? '') ??
    [];
  const isMonth = Number(month) >= 1 && Number(month) <= 12;
  return isMonth
    ? { expiryMonth: month, expiryYear: year }
    : { expiryMonth: null, expiryYear: null };
}
