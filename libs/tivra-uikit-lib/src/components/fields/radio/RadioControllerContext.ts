import { createContext } from 'react';

export interface RadioController {
  /** Any value at all; a falsy one is none. */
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
