export interface Edit {
  /** The text after the key press, before masking. */
  text: string;
  caret: number;
  key: 'Backspace' | 'Delete' | 'other';
}

/** The caret's position in the masked text after an edit. */
export function placeCaret(shown: string, { text, caret, key }: Edit): number {
  const before = countSigns(text.slice(0, caret));
  const behind = countSigns(text.slice(caret));
  // Next to a separator, several positions match: take the first after a backspace, else the last.
  const places = Array.from(shown + ' ', (_, place) => place).filter((place) =>
    key === 'Delete'
      ? countSigns(shown.slice(0, place)) === before
      : countSigns(shown.slice(place)) === behind,
  );
  return (key === 'Backspace' ? places[0] : places.at(-1)) ?? shown.length;
}

/** Ignores separators, as the mask may change them. */
const countSigns = (text: string) => text.replace(/\W/g, '').length;
