import { createContext } from 'react';

/** Tells a field that it shares a border with its neighbour. */
export const MergeFieldsContext = createContext({ isMerged: false });
