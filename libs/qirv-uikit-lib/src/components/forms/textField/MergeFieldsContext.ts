import { createContext } from 'react';

/** Whether a field shares a border with its neighbour. */
export const MergeFieldsContext = createContext({ isMerged: false });
