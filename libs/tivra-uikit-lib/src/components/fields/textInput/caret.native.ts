import { TextInput } from 'react-native';

interface Change {
  nativeEvent: { text: string; selection?: { end: number } };
}

let caret: number | undefined;

/** `onChange` has the caret's position, and fires just before `onChangeText`. */
export const caretProps = {
  onChange: ({ nativeEvent }: Change) => {
    caret = nativeEvent.selection?.end;
  },
};

export const readCaret = (text: string) => caret ?? text.length;

export function setCaret(place: number) {
  const input = TextInput.State.currentlyFocusedInput();
  // Missing from this type, but every text input has it.
  if (input && 'setSelection' in input && typeof input.setSelection === 'function') {
    input.setSelection(place, place);
  }
}

/** Phone keyboards have no forward delete key. */
export const deletesForward = () => false;
