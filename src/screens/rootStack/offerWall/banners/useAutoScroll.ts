import { useEffect, useEffectEvent, useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';

const PERIOD = 3500;

/** Moves a strip on by one step at a time, and round again, unless a finger holds it. */
export function useAutoScroll(
  strip: { step: number; count: number },
  scrollTo: (offset: number) => void,
) {
  const [isDragging, setIsDragging] = useState(false);
  const isStill = useReducedMotion();
  const { step, count } = strip;
  const move = useEffectEvent(scrollTo);

  useEffect(() => {
    if (isDragging || isStill || count < 2) return;
    let offset = 0;
    const timer = setInterval(() => {
      offset = (offset + step) % (count * step);
      move(offset);
    }, PERIOD);
    return () => clearInterval(timer);
  }, [isDragging, isStill, step, count]);

  return {
    onScrollBeginDrag: () => setIsDragging(true),
    onScrollEndDrag: () => setIsDragging(false),
  };
}
