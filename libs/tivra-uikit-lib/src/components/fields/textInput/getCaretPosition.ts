export interface Edit {
  /** The text after the key press, before masking. */
  text: string;
  caret: number;
  key: 'Backspace' | 'Delete' | 'other';
}

/** The caret's position in the masked text after an edit. */
export function getCaretPosition(shown: string, { text, caret, key }: Edit): number {
  const before = countCharacters(text.slice(0, caret));
  const after = countCharacters(text.slice(caret));
  // Next to a separator, several positions match: take the first after a backspace, else the last.
  const positions = Array.from(shown + ' ', (_, position) => position).filter((position) =>
    key === 'Delete'
      ? countCharacters(shown.slice(0, position)) === before
      : countCharacters(shown.slice(position)) === after,
  );
  return (key === 'Backspace' ? positions[0] : positions.at(-1)) ?? shown.length;
}

/** Doesn't count separators, as the mask may change them. */
const countCharacters = (text: string) => text.replace(/\W/g, '').length;
