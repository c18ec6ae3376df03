import { createContext } from 'react';

export interface RadioController {
  /** Falsy if nothing is selected. */
  value: unknown;
  disable: boolean;
  setValue: (value: unknown) => void;
  setDisable: (disable: boolean) => void;
}

export const RadioControllerContext = createContext<RadioController>({
  value: undefined,
  disable: false,
  setValue: () => {},
  setDisable: () => {},
});
