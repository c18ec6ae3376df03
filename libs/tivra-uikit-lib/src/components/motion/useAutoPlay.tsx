import { useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';

import { MotionButton } from './MotionButton';
import { useAutoPlayPause } from './useAutoPlayPause';

/**
 * Auto-play that is suspended during interaction and disabled with reduced motion. The caller
 * renders `button`, which lets the user pause it.
 */
export function useAutoPlay() {
  const prefersReducedMotion = useReducedMotion();
  const [isPaused, setIsPaused] = useState(false);
  const { isSuspended, interactionProps } = useAutoPlayPause();
  return {
    isMoving: !prefersReducedMotion && !isPaused && !isSuspended,
    interactionProps,
    button: prefersReducedMotion ? null : (
      <MotionButton isPaused={isPaused} onPress={() => setIsPaused(!isPaused)} />
    ),
  };
}
