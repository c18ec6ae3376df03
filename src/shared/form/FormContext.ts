import { createContext, type RefObject } from 'react';
import type { TextInput } from 'react-native';

export type Input = RefObject<TextInput | null>;

interface FormAround {
  /** Takes a text field into the row of the form's inputs; answers how it leaves again. */
  join: (input: Input) => () => void;
  focusNext: (input: Input) => void;
  /** The return key: sends a complete form, else goes to the next input. */
  goOn: (input: Input) => void;
}

const nothing = () => undefined;

/** Ties text fields to the form around them. */
export const FormContext = createContext<FormAround>({
  join: () => nothing,
  focusNext: nothing,
  goOn: nothing,
});
