import type { Mask } from './mask';

const longestCardNumber = '4242 4242 4242 4242'.length;

/** Groups of four, as printed on the card. */
export function cardNumberFormatter(text?: string): Mask {
  return finished(text, (typed) =>
    typed.replace(/\W/g, '').replace(/.{4}/g, '$& ').slice(0, longestCardNumber).trim(),
  );
}

export function onlyNumber(text?: string): Mask {
  return finished(text, (typed) => typed.replace(/[^0-9.]/g, ''));
}

export function onlyInteger(text?: string): Mask {
  return finished(text, (typed) => typed.replace(/[^0-9]/g, ''));
}

function finished(text: string | undefined, format: (typed: string) => string): Mask {
  return text ? [format(text)] : [];
}
