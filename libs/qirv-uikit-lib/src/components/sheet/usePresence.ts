import { useEffect, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Keeps an element mounted until its exit animation ends. `progress` runs from 0 to 1 (shown). */
export function usePresence(isWanted: boolean) {
  const [isPresent, setIsPresent] = useState(isWanted);
  const progress = useSharedValue(0);
  if (isWanted && !isPresent) setIsPresent(true);

  useEffect(() => {
    if (isWanted) {
      progress.set(withTiming(1, { duration: 250, easing: Easing.out(Easing.cubic) }));
      return;
    }
    progress.set(
      withTiming(0, { duration: 180, easing: Easing.in(Easing.quad) }, (finished) => {
        if (finished) scheduleOnRN(setIsPresent, false);
      }),
    );
  }, [isWanted, progress]);

  return { isPresent, progress };
}
