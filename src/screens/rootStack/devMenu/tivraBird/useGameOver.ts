import { useEffect, useEffectEvent } from 'react';

import { useTivraBirdStates } from '@/core/state';

import { checkCollision, isPlaying, type Box } from './gameRules';
import { phoneScreen } from './gameSizes';
import { useGameActions } from './useGameActions';

/** Ends the run when the bird has hit this pipe, or lies below the screen. */
export function useGameOver(pipe: Box) {
  const { state, birdState } = useTivraBirdStates().tivraBirdStates;
  const end = useEffectEvent(useGameActions().gameOver);
  const isHit = isPlaying(state) && checkCollision(birdState, pipe, phoneScreen.height);

  useEffect(() => {
    if (isHit) end();
  }, [isHit]);
}
