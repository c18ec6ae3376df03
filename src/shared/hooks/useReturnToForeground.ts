import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppFeatures } from '@/core/state';

/** Calls the listener when the screen regains the focus or the app returns to the foreground. */
export function useReturnToForeground(listener: () => void) {
  const { appState } = useAppFeatures().appFeatures;
  const isInFront = useIsFocused() && appState !== 'background';
  const wasInFront = useRef(isInFront);
  const compare = useEffectEvent(() => {
    if (isInFront && !wasInFront.current) listener();
    wasInFront.current = isInFront;
  });
  useEffect(() => compare(), [isInFront]);
}
