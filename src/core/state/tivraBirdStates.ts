import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';

/** The bird's box, in points; y grows downwards. */
export type BirdState = { y: number; x: number; width: number; height: number };

export type TivraBirdStates = {
  state: 'ideal' | 'running' | 'paused' | 'resumed' | 'game-over';
  /** The best score since the app was started, not that of the current run. */
  score: number;
  birdState: BirdState;
  level: number;
};

type TivraBirdChanges = Partial<Omit<TivraBirdStates, 'birdState'>> & {
  birdState?: Partial<BirdState>;
};

export const initialTivraBirdStates: TivraBirdStates = {
  state: 'ideal',
  score: 0,
  birdState: { x: 32, y: 220, width: 56, height: 48 },
  level: 1,
};

/** The state of the small game behind the developer menu. */
export const tivraBirdStatesVar = makeVar(initialTivraBirdStates);

function setTivraBirdStates({ birdState, ...changes }: TivraBirdChanges) {
  const current = tivraBirdStatesVar();
  tivraBirdStatesVar({
    ...current,
    ...changes,
    birdState: { ...current.birdState, ...birdState },
  });
}

/** Resets everything but the best score. */
function reset() {
  tivraBirdStatesVar({ ...initialTivraBirdStates, score: tivraBirdStatesVar().score });
}

export function useTivraBirdStates() {
  return { tivraBirdStates: useReactiveVar(tivraBirdStatesVar), setTivraBirdStates, reset };
}
