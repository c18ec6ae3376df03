import { useEffect, useEffectEvent } from 'react';

import { useTivraBirdStates } from '@/core/records';

/** Puts things back whenever the game waits for its start. */
export function useGameOverEffect(callback: () => void) {
  const isWaiting = useTivraBirdStates().tivraBirdStates.state === 'ideal';
  const putBack = useEffectEvent(callback);

  useEffect(() => {
    if (isWaiting) putBack();
  }, [isWaiting]);
}
