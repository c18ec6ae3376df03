import { tivraBirdStatesVar, useTivraBirdStates } from '@/core/state';

import { FALL, jumpFrom } from './gameRules';

export function useBirdActions() {
  const { tivraBirdStates, setTivraBirdStates, reset } = useTivraBirdStates();
  const { y } = tivraBirdStates.birdState;

  return {
    jump: (dy: number) => setTivraBirdStates({ birdState: { y: jumpFrom(y, dy) } }),
    // Called from a timer, whose closure is stale: read the current position.
    keepFalling: () =>
      setTivraBirdStates({ birdState: { y: tivraBirdStatesVar().birdState.y + FALL } }),
    resetBird: reset,
  };
}
