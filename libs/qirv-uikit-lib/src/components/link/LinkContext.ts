import { createContext } from 'react';

interface LinkContextValue {
  iconPosition?: 'before' | 'after';
  disable?: boolean;
}

/** Tells the icon inside a link on which side it stands and whether the link is off. */
export const LinkContext = createContext<LinkContextValue>({});
