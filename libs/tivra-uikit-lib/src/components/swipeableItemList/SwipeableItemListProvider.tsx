import { useRef, type PropsWithChildren } from 'react';

import { SwipeableItemListContext, type SwipeableRow } from './SwipeableItemListContext';

/** Wrap it around the rows of a list, so that opening one closes the one that was open. */
export function SwipeableItemListProvider({ children }: PropsWithChildren) {
  const currentSwipeableRef = useRef<SwipeableRow>(null);
  return (
    <SwipeableItemListContext value={{ currentSwipeableRef }}>{children}</SwipeableItemListContext>
  );
}
