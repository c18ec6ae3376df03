import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppFeatures } from '@/core/state';

/** Calls the listener when the screen regains the focus or the app returns to the foreground. */
export function useReturnToForeground(listener: () => void) {
  const { appState } = useAppFeatures().appFeatures;
  const isActive = useIsFocused() && appState !== 'background';
  const wasActive = useRef(isActive);
  const compare = useEffectEvent(() => {
    if (isActive && !wasActive.current) listener();
    wasActive.current = isActive;
  });
  useEffect(() => compare(), [isActive]);
}
