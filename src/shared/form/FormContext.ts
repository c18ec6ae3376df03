import { createContext, type RefObject } from 'react';

export type Input = RefObject<{ focus: () => void } | null>;

interface FormAround {
  /** Adds an input to the form's focus order. Returns a function that removes it. */
  join: (input: Input) => () => void;
  focusNext: (input: Input) => void;
  /** For the return key: submits a complete form, or else focuses the next input. */
  goOn: (input: Input) => void;
}

const nothing = () => undefined;

/** Connects fields to the form around them. */
export const FormContext = createContext<FormAround>({
  join: () => nothing,
  focusNext: nothing,
  goOn: nothing,
});
