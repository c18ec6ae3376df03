import { useEffect, useState } from 'react';
import { AccessibilityInfo, AppState } from 'react-native';

/**
 * Whether to suspend auto-play and timeouts: in the background, and for users of a screen reader,
 * who need time to reach the element. `hasAction` is false if there is nothing to press in it.
 */
export function useAutoPlayPause(hasAction = true) {
  const [isScreenReaderOn, setIsScreenReaderOn] = useState(false);
  const [appState, setAppState] = useState(AppState.currentState);
  useEffect(() => {
    const listener = AppState.addEventListener('change', setAppState);
    return () => listener.remove();
  }, []);
  useEffect(() => {
    const listener = AccessibilityInfo.addEventListener('screenReaderChanged', setIsScreenReaderOn);
    AccessibilityInfo.isScreenReaderEnabled().then(setIsScreenReaderOn, () => undefined);
    return () => listener.remove();
  }, []);
  return {
    isSuspended: appState === 'background' || (isScreenReaderOn && hasAction),
    interactionProps: {},
  };
}
