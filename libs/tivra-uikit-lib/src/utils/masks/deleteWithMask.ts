import { formatWithMask } from './formatWithMask';
import type { Mask, MaskFunction } from './mask';

interface Deletion {
  /** What the field showed before. */
  shown: string;
  /** What is left of it. */
  text: string;
  mask: Mask | MaskFunction;
  /** The key takes what follows the caret. */
  isForward: boolean;
}

/**
 * A key that takes a part of a separator would change nothing, since the mask writes it again: it
 * takes the character beyond the separator instead. A key takes one character: a text that lacks
 * more is the same value entered again without its separators.
 */
export function deleteWithMask({ shown, text, mask, isForward }: Deletion): string {
  const isKey = text.length === shown.length - 1;
  if (!isKey || formatWithMask({ text, mask }) !== shown) return text;
  const gap = [...shown].findIndex((character, index) => character !== text[index]);
  const next = isForward
    ? gap + shown.slice(gap).search(/\w/)
    : shown.slice(0, gap).search(/\w\W*$/);
  return next < 0 ? text : shown.slice(0, next) + shown.slice(next + 1);
}
