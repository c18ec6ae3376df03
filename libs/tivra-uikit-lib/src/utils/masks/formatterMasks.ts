import type { Mask } from './mask';

const maxCardNumberLength = '4242 4242 4242 4242'.length;

/** Groups of four, as printed on the card. */
export function cardNumberFormatter(text?: string): Mask {
  return literalMask(text, (typed) =>
    typed.replace(/\W/g, '').replace(/.{4}/g, '$& ').slice(0, maxCardNumberLength).trim(),
  );
}

export function onlyNumber(text?: string): Mask {
  return literalMask(text, readNumber);
}

/** Drops the cents: keeping their digits would multiply the amount by 100. */
export function onlyInteger(text?: string): Mask {
  return literalMask(text, (typed) =>
    readNumber(typed)
      .replace(/^(\d*)\.\d{1,2}$/, '$1')
      .replaceAll('.', ''),
  );
}

/** '1.234,50' or '1,234.50' */
const grouped = /^(\d{1,3}(?:([.,])\d{3})+)(?!\2)[.,](\d+)$/;

/** Keeps digits and dots. Converts a decimal comma, and removes thousands separators. */
function readNumber(typed: string) {
  const number = typed.replace(/[^0-9.,]/g, '');
  const [, whole, , decimals] = grouped.exec(number) ?? [];
  return whole ? `${whole.replace(/\D/g, '')}.${decimals}` : number.replaceAll(',', '.');
}

/** A mask that consists of the formatted text itself. */
function literalMask(text: string | undefined, format: (typed: string) => string): Mask {
  return text ? [format(text)] : [];
}
