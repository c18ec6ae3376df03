import { createContext, type RefObject } from 'react';

export type Input = RefObject<{ focus: () => void } | null>;

interface FormAround {
  /** Takes a field into the row of the form's inputs; answers how it leaves again. */
  join: (input: Input) => () => void;
  focusNext: (input: Input) => void;
  /** The return key: sends a complete form, else goes to the next input. */
  goOn: (input: Input) => void;
}

const nothing = () => undefined;

/** Ties fields to the form around them. */
export const FormContext = createContext<FormAround>({
  join: () => nothing,
  focusNext: nothing,
  goOn: nothing,
});
