import { TextInput } from 'react-native';

interface ChangeEvent {
  nativeEvent: { text: string; selection?: { end: number } };
}

let caret: number | undefined;

/** `onChange` has the caret's position, and fires just before `onChangeText`. */
export const caretProps = {
  onChange: ({ nativeEvent }: ChangeEvent) => {
    caret = nativeEvent.selection?.end;
  },
};

export const readCaret = (text: string) => caret ?? text.length;

export function setCaret(position: number) {
  const input = TextInput.State.currentlyFocusedInput();
  // Missing from this type, but every text input has it.
  if (input && 'setSelection' in input && typeof input.setSelection === 'function') {
    input.setSelection(position, position);
  }
}

/** Phone keyboards have no forward delete key. */
export const deletesForward = () => false;
