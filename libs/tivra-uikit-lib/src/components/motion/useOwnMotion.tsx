import { useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';

import { MotionButton } from './MotionButton';
import { useHold } from './useHold';

/**
 * For banners that move on by themselves: they wait while somebody is at them, and never begin for
 * people who ask for less motion. All others can stop them by the button, which the caller draws.
 */
export function useOwnMotion() {
  const isReduced = useReducedMotion();
  const [isPaused, setIsPaused] = useState(false);
  const { isHeld, holdProps } = useHold();
  return {
    isMoving: !isReduced && !isPaused && !isHeld,
    holdProps,
    button: isReduced ? null : (
      <MotionButton isPaused={isPaused} onPress={() => setIsPaused(!isPaused)} />
    ),
  };
}
