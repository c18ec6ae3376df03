import { createContext, type RefObject } from 'react';

/** What a row's owner can do with it. */
export interface SwipeableRow {
  close: () => void;
}

/** Holds the row that was opened last, so that a list has one open row at most. */
export const SwipeableItemListContext = createContext<{
  currentSwipeableRef?: RefObject<SwipeableRow | null>;
}>({});
