import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

const INTERVAL = 3500;

/** Advances a carousel step by step and loops at the end. Pauses while the user drags it. */
export function useAutoScroll(
  carousel: { step: number; count: number; isMoving: boolean },
  scrollTo: (offset: number) => void,
) {
  const [isDragging, setIsDragging] = useState(false);
  const page = useRef(0);
  const { step, count, isMoving } = carousel;
  const move = useEffectEvent(scrollTo);

  useEffect(() => {
    if (isDragging || !isMoving || count < 2) return;
    const timer = setInterval(() => {
      page.current = (page.current + 1) % count;
      move(page.current * step);
    }, INTERVAL);
    return () => clearInterval(timer);
  }, [isDragging, isMoving, step, count]);

  return {
    onScrollBeginDrag: () => setIsDragging(true),
    onScrollEndDrag({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      page.current = Math.round(nativeEvent.contentOffset.x / step);
      setIsDragging(false);
    },
  };
}
