const NO_BREAK_SPACE = '\u00a0';
/** Zero width; prevents a line break on either side. */
const WORD_JOINER = '\u2060';

/**
 * Prevents line breaks before French punctuation and inside "e-card". Drops the texts' own line
 * breaks on narrow phones, where the lines would wrap again.
 */
export function fitMessage(message: string, isLarge: boolean): string {
  const text = message
    .replace(/ (?=[!?:;])/g, NO_BREAK_SPACE)
    .replace(/\be-(?=\w)/g, `e-${WORD_JOINER}`);
  return isLarge ? text : text.replaceAll('\n', ' ');
}
