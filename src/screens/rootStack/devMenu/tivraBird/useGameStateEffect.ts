import { useEffect, useEffectEvent, useRef } from 'react';

import { useTivraBirdStates } from '@/core/state';

type Timer = ReturnType<typeof setTimeout>;

/**
 * Repeats the callback while the game runs, with the closure from when it was started or resumed.
 * The timer in the returned ref is cleared on pause, game over and unmount, even if the caller has
 * replaced it.
 */
export function useGameStateEffect(callback: () => void, interval = 500) {
  const { tivraBirdStates, reset } = useTivraBirdStates();
  const { state } = tivraBirdStates;
  const timerRef = useRef<Timer>(undefined);

  const onStateChange = useEffectEvent(() => {
    if (state === 'game-over') reset();
    if (state === 'running' || state === 'resumed') {
      timerRef.current = setInterval(callback, interval);
    }
  });

  useEffect(() => {
    onStateChange();
    return () => clearTimeout(timerRef.current);
  }, [state]);

  return timerRef;
}
