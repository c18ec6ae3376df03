import { createContext } from 'react';

interface LinkContextValue {
  iconPosition?: 'before' | 'after';
  disable?: boolean;
}

/** Passes the link's icon position and disabled state to its icon. */
export const LinkContext = createContext<LinkContextValue>({});
