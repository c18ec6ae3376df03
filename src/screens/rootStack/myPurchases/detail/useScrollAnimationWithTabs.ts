import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

export type HeaderConfig = { heightCollapsed: number; heightExpanded: number };

/** Several scrolling pages share one collapsible header. */
export function useScrollAnimationWithTabs({ heightCollapsed, heightExpanded }: HeaderConfig) {
  const [index, setIndex] = useState(0);
  const currentScroll = useSharedValue(0);
  const pages = useRef(new Map<string, ScrollViewInstance>());

  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) => {
    currentScroll.set(contentOffset.y);
  });

  const onGetRef = (key: string) => (page: ScrollViewInstance | null) => {
    if (page) pages.current.set(key, page);
    else pages.current.delete(key);
  };

  /** Aligns the other pages with the header, so that nothing jumps when the user switches tabs. */
  function sync(currentKey: string | undefined) {
    const y = Math.min(currentScroll.get(), heightExpanded - heightCollapsed);
    pages.current.forEach((page, key) => {
      if (key !== currentKey) page.scrollTo({ y, animated: false });
    });
  }

  return { index, setIndex, currentScroll, scrollHandler, onGetRef, sync };
}
