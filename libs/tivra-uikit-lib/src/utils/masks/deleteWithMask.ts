import { formatWithMask } from './formatWithMask';
import type { Mask, MaskFunction } from './mask';

interface Deletion {
  /** The text before the key press. */
  shown: string;
  /** The text after the key press. */
  text: string;
  mask: Mask | MaskFunction;
  /** Whether the key deletes the character after the caret. */
  isForward: boolean;
}

/**
 * Deleting part of a separator would have no effect, as the mask restores it. Instead, deletes the
 * character beyond it. If more than one character is missing, no key was pressed: the same value
 * was entered again without separators.
 */
export function deleteWithMask({ shown, text, mask, isForward }: Deletion): string {
  const isKey = text.length === shown.length - 1;
  if (!isKey || formatWithMask({ text, mask }) !== shown) return text;
  const editIndex = [...shown].findIndex((character, index) => character !== text[index]);
  const deletedIndex = isForward
    ? [...shown].findIndex((character, index) => index >= editIndex && /\w/.test(character))
    : shown.slice(0, editIndex).search(/\w\W*$/);
  return deletedIndex < 0 ? text : shown.slice(0, deletedIndex) + shown.slice(deletedIndex + 1);
}
