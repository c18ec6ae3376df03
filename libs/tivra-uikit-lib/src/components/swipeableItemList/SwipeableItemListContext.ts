import { createContext, type RefObject } from 'react';

/** The ref of a row. */
export interface SwipeableRow {
  close: () => void;
}

/** The last opened row, so that a list has at most one open row. */
export const SwipeableItemListContext = createContext<{
  currentSwipeableRef?: RefObject<SwipeableRow | null>;
}>({});
