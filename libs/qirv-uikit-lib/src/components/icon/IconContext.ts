import { createContext } from 'react';

interface IconContextValue {
  /** What the icon inside a halo reported. */
  size?: number;
  setSize?: (size: number) => void;
}

export const IconContext = createContext<IconContextValue>({});
