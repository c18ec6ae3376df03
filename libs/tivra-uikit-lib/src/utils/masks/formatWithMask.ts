import type { Mask, MaskFunction, MaskSlot } from './mask';
import { splitGroups } from './splitGroups';

type MaskedText = {
  text: string;
  mask: Mask | MaskFunction;
  /** Append the separator that follows what was typed. */
  maskAutoComplete?: boolean;
};

export function formatWithMask({ text, mask, maskAutoComplete = false }: MaskedText): string {
  if (!text) return '';
  const slots = typeof mask === 'function' ? mask(text) : mask;
  const separators = slots.filter(isLiteral);
  if (separators.length === slots.length) return slots.join('');
  const groups = splitGroups(text, separators[0], separators.length + 1);

  let masked = '';
  let separator = '';
  let rest = groups.shift() ?? '';
  for (const slot of slots) {
    if (isLiteral(slot)) {
      separator += slot;
      rest = groups.shift() ?? rest;
      continue;
    }
    const position = [...rest].findIndex((character) => accepts(slot, character));
    if (position < 0) {
      if (groups.length > 0) continue;
      break;
    }
    masked += separator + rest[position];
    separator = '';
    rest = rest.slice(position + 1);
  }
  return maskAutoComplete || keepsSeparator(rest, separator) ? masked + separator : masked;
}

/**
 * Restores the separator of a value that is stored without spaces ('12/'). Not while it is being
 * deleted ('12 /'), so that a single key press removes it.
 */
function keepsSeparator(rest: string, separator: string) {
  if (!rest) return false;
  return rest.startsWith(separator) || rest.startsWith(separator.replace(/\s/g, ''));
}

function isLiteral(slot: MaskSlot) {
  return typeof slot === 'string';
}

function accepts(slot: RegExp, character: string) {
  // Not `test`: with the `g` flag, it would continue from the last match.
  return character.search(slot) >= 0;
}
