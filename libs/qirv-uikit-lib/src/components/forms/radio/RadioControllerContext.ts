import { createContext } from 'react';

interface RadioControllerContextValue {
  value?: unknown;
  disable: boolean;
  setValue: (value: unknown) => void;
  setDisable: (disable: boolean) => void;
}

export const RadioControllerContext = createContext<RadioControllerContextValue>({
  disable: false,
  setValue: () => {},
  setDisable: () => {},
});
