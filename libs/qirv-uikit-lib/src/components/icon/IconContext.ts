import { createContext } from 'react';

interface IconContextValue {
  /** The size reported by the icon inside a halo. */
  size?: number;
  setSize?: (size: number) => void;
}

export const IconContext = createContext<IconContextValue>({});
