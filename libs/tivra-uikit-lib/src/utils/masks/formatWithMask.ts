import type { Mask, MaskFunction, MaskSlot } from './mask';

type MaskedText = {
  text: string;
  mask: Mask | MaskFunction;
  /** Append the separator that follows what was typed. */
  maskAutoComplete?: boolean;
};

export function formatWithMask({ text, mask, maskAutoComplete = false }: MaskedText): string {
  if (!text) return '';
  const slots = typeof mask === 'function' ? mask(text) : mask;
  if (slots.every(isLiteral)) return slots.join('');

  let masked = '';
  let separator = '';
  let rest = [...text];
  for (const slot of slots) {
    if (isLiteral(slot)) {
      separator += slot;
      continue;
    }
    const position = rest.findIndex((character) => accepts(slot, character));
    if (position < 0) break;
    masked += separator + rest[position];
    separator = '';
    rest = rest.slice(position + 1);
  }
  return maskAutoComplete || holdsSeparator(rest.join(''), separator) ? masked + separator : masked;
}

/**
 * A value kept without blanks ('12/') shows its separator again; one that has lost its end
 * ('12 /') is being deleted, and goes in one key press.
 */
function holdsSeparator(rest: string, separator: string) {
  if (!rest) return false;
  return rest.startsWith(separator) || rest.startsWith(separator.replace(/\s/g, ''));
}

function isLiteral(slot: MaskSlot) {
  return typeof slot === 'string';
}

function accepts(slot: RegExp, character: string) {
  // search, unlike test, starts afresh whatever flags a caller's expression has
  return character.search(slot) >= 0;
}
