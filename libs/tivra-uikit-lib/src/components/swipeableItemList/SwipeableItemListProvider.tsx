import { useRef, type PropsWithChildren } from 'react';

import { SwipeableItemListContext, type SwipeableRow } from './SwipeableItemListContext';

/** Round the rows of a list: opening one closes the other. */
export function SwipeableItemListProvider({ children }: PropsWithChildren) {
  const currentSwipeableRef = useRef<SwipeableRow>(null);
  return (
    <SwipeableItemListContext value={{ currentSwipeableRef }}>{children}</SwipeableItemListContext>
  );
}
