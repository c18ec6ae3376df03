const NO_BREAK_SPACE = '\u00a0';
/** Is not seen, and nothing breaks beside it. */
const WORD_JOINER = '\u2060';

/**
 * Keeps a French sign with the word before it, and an e-card in one piece. The texts' own line
 * breaks suit usual phones; a narrow one would break their lines twice.
 */
export function fitMessage(message: string, isLarge: boolean): string {
  const text = message
    .replace(/ (?=[!?:;])/g, NO_BREAK_SPACE)
    .replace(/\be-(?=\w)/g, `e-${WORD_JOINER}`);
  return isLarge ? text : text.replaceAll('\n', ' ');
}
