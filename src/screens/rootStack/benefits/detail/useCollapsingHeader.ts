import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import {
  useAnimatedScrollHandler,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Height of the collapsed header, excluding the top safe area inset. */
export const HEADER_HEIGHT = 56;
/** Minimum height. Large text or a long name make the header taller. */
export const EXPANDED_HEIGHT = 320;
/** Fraction of the collapse at which the large header fades into the bar. */
const TURNING_POINT = 0.6;

/** A header that collapses into a bar on scroll. Runs entirely on the UI thread. */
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
