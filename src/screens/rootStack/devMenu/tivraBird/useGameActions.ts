import { tivraBirdStatesVar, useTivraBirdStates, type TivraBirdStates } from '@/core/state';

export function useGameActions() {
  const { setTivraBirdStates } = useTivraBirdStates();
  const become = (state: TivraBirdStates['state']) => () => setTivraBirdStates({ state });

  return {
    gameStarted: become('running'),
    gamePaused: become('paused'),
    gameResumed: () => {
      setTivraBirdStates({ state: 'resumed' });
      setTimeout(() => {
        // The run may have ended in between.
        if (tivraBirdStatesVar().state === 'resumed') setTivraBirdStates({ state: 'running' });
      }, 1);
    },
    gameOver: become('game-over'),
    gameRestarted: become('ideal'),
  };
}
