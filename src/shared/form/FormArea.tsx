import { useState, type ReactNode } from 'react';

import { FormContext, type Input } from './FormContext';

export interface FormAreaProps {
  isValid: boolean;
  submit: () => void;
  children: ReactNode;
}

/** The fields of one form. The return key goes from one to the next, and sends a complete form. */
export function FormArea({ isValid, submit, children }: FormAreaProps) {
  const [inputs] = useState(() => new Set<Input>());

  const join = (input: Input) => {
    inputs.add(input);
    return () => void inputs.delete(input);
  };

  const focusNext = (input: Input) => {
    const row = [...inputs];
    row[row.indexOf(input) + 1]?.current?.focus();
  };
  const goOn = (input: Input) => (isValid ? submit() : focusNext(input));

  return <FormContext value={{ join, focusNext, goOn }}>{children}</FormContext>;
}
