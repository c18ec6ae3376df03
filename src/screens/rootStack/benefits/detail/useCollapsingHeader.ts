import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import {
  useAnimatedScrollHandler,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Of the bar that is left in the end, without the phone's upper edge. */
export const HEADER_HEIGHT = 56;
/** More where the text is larger, or the name long. */
export const EXPANDED_HEIGHT = 320;
/** How much of its way the header has gone when its look changes. */
const TURNING_POINT = 0.6;

/** A header that follows the finger up, and turns into a bar. Runs on the UI thread alone. */
export function useCollapsingHeader() {
  const { top } = useSafeAreaInsets();
  const [expandedHeight, setExpandedHeight] = useState(EXPANDED_HEIGHT);
  const headerDiff = expandedHeight - HEADER_HEIGHT - top;
  const currentScroll = useSharedValue(0);
  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) => {
    currentScroll.set(contentOffset.y);
  });
  const translateY = useDerivedValue(() => -Math.min(Math.max(currentScroll.get(), 0), headerDiff));
  /** 1 for the large header, 0 for the bar. */
  const fade = useDerivedValue(() =>
    withTiming(-translateY.get() >= TURNING_POINT * headerDiff ? 0 : 1),
  );
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setExpandedHeight(nativeEvent.layout.height);
  return { scrollHandler, expandedHeight, translateY, fade, onLayout };
}
