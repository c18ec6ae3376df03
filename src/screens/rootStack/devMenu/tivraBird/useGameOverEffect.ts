import { useEffect, useEffectEvent } from 'react';

import { useTivraBirdStates } from '@/core/state';

/** Runs the callback, which resets state, whenever the game returns to its start screen. */
export function useGameOverEffect(callback: () => void) {
  const isWaiting = useTivraBirdStates().tivraBirdStates.state === 'ideal';
  const resetState = useEffectEvent(callback);

  useEffect(() => {
    if (isWaiting) resetState();
  }, [isWaiting]);
}
