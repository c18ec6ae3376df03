import { useContext, useState } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { ThemeContext } from '@qirv-uikit';

import { collapseThreshold, isCollapsedAfter } from './collapseRule';

/** Tracks the list's scroll on the UI thread, and collapses the bars above it. */
export function useHeaderCollapse() {
  const [headerHeight, setHeaderHeight] = useState(0);
  const { isHeaderCollapsed } = useContext(ThemeContext);
  const lastContentOffset = useSharedValue(0);
  const threshold = collapseThreshold(headerHeight);

  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) => {
    const scroll = { from: lastContentOffset.get(), to: contentOffset.y, threshold };
    isHeaderCollapsed.set(isCollapsedAfter(isHeaderCollapsed.get(), scroll));
    lastContentOffset.set(contentOffset.y);
  });

  function resetScroll() {
    lastContentOffset.set(0);
    isHeaderCollapsed.set(false);
  }

  return {
    headerHeight,
    setHeaderHeight,
    lastContentOffset,
    isHeaderCollapsed,
    scrollHandler,
    resetScroll,
  };
}

export type HeaderCollapse = ReturnType<typeof useHeaderCollapse>;
