import { tivraBirdStatesVar, useTivraBirdStates, type TivraBirdStates } from '@/core/state';

export function useGameActions() {
  const { setTivraBirdStates } = useTivraBirdStates();
  const setGameState = (state: TivraBirdStates['state']) => () => setTivraBirdStates({ state });

  return {
    gameStarted: setGameState('running'),
    gamePaused: setGameState('paused'),
    gameResumed: () => {
      setTivraBirdStates({ state: 'resumed' });
      setTimeout(() => {
        // The run may have ended in between.
        if (tivraBirdStatesVar().state === 'resumed') setTivraBirdStates({ state: 'running' });
      }, 1);
    },
    gameOver: setGameState('game-over'),
    gameRestarted: setGameState('ideal'),
  };
}
