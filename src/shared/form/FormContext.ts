import { createContext, type RefObject } from 'react';

export type Input = RefObject<{ focus: () => void } | null>;

interface FormContextValue {
  /** Adds an input to the form's focus order. Returns a function that removes it. */
  register: (input: Input) => () => void;
  focusNext: (input: Input) => void;
  /** For the return key: submits a complete form, or else focuses the next input. */
  submitOrFocusNext: (input: Input) => void;
}

const noop = () => undefined;

/** Connects fields to the form around them. */
export const FormContext = createContext<FormContextValue>({
  register: () => noop,
  focusNext: noop,
  submitOrFocusNext: noop,
});
