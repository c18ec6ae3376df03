import { useEffect, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Keeps an element mounted until its exit animation ends. `progress` runs from 0 to 1 (shown). */
export function usePresence(isVisible: boolean) {
  const [isMounted, setIsMounted] = useState(isVisible);
  const progress = useSharedValue(0);
  if (isVisible && !isMounted) setIsMounted(true);

  useEffect(() => {
    if (isVisible) {
      progress.set(withTiming(1, { duration: 250, easing: Easing.out(Easing.cubic) }));
      return;
    }
    progress.set(
      withTiming(0, { duration: 180, easing: Easing.in(Easing.quad) }, (finished) => {
        if (finished) scheduleOnRN(setIsMounted, false);
      }),
    );
  }, [isVisible, progress]);

  return { isMounted, progress };
}
