import { useEffect, useEffectEvent, useRef } from 'react';

import { useTivraBirdStates } from '@/core/records';

type Timer = ReturnType<typeof setTimeout>;

/**
 * Repeats the callback while the game runs, with the values of the drawing in which the run began
 * or went on. Whatever timer the returned holder has, a pause, the end of the run and the end of
 * the component stop it.
 */
export function useGameStateEffect(callback: () => void, interval = 500) {
  const { tivraBirdStates, reset } = useTivraBirdStates();
  const { state } = tivraBirdStates;
  const timerRef = useRef<Timer>(undefined);

  const follow = useEffectEvent(() => {
    if (state === 'game-over') reset();
    if (state === 'running' || state === 'resumed') {
      timerRef.current = setInterval(callback, interval);
    }
  });

  useEffect(() => {
    follow();
    return () => clearTimeout(timerRef.current);
  }, [state]);

  return timerRef;
}
