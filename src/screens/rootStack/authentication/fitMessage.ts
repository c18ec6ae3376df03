/**
 * Keeps a French sign with the word before it. The texts' own line breaks suit usual phones; a
 * narrow one would break their lines twice.
 */
export function fitMessage(message: string, isLarge: boolean): string {
  const text = message.replace(/ (?=[!?:;])/g, '\u00a0');
  return isLarge ? text : text.replaceAll('\n', ' ');
}
