import { tivraBirdStatesVar, useTivraBirdStates } from '@/core/records';

import { FALL, jumpFrom } from './gameRules';

export function useBirdActions() {
  const { tivraBirdStates, setTivraBirdStates, reset } = useTivraBirdStates();
  const { y } = tivraBirdStates.birdState;

  return {
    jump: (dy: number) => setTivraBirdStates({ birdState: { y: jumpFrom(y, dy) } }),
    // A timer calls this long after it was drawn, so it asks for the bird's place itself.
    keepFalling: () =>
      setTivraBirdStates({ birdState: { y: tivraBirdStatesVar().birdState.y + FALL } }),
    resetBird: reset,
  };
}
