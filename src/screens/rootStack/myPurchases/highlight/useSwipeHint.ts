import { useEffect } from 'react';
import {
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

/** Repeatedly nudges a row to the left to hint that it can be swiped. */
export function useSwipeHint(isOn: boolean) {
  const translateX = useSharedValue(0);
  useEffect(() => {
    if (!isOn) return undefined;
    const nudge = withSequence(withDelay(300, withTiming(-50)), withSpring(0));
    translateX.set(withDelay(1200, withRepeat(nudge, -1)));
    return () => translateX.set(0);
  }, [isOn, translateX]);
  return translateX;
}
