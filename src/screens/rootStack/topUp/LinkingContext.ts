import { createContext } from 'react';

/** Lets whoever has no bank card any more link one. */
export const LinkingContext = createContext(() => {});
