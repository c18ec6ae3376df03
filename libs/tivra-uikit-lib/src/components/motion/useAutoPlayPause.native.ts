import { useEffect, useState } from 'react';
import { AccessibilityInfo, AppState } from 'react-native';

/**
 * Whether to suspend auto-play and timeouts: in the background, and with a screen reader, whose
 * user needs time to get there. Set `isUseful` to false if there is nothing to act on.
 */
export function useAutoPlayPause(isUseful = true) {
  const [isReading, setIsReading] = useState(false);
  const [appState, setAppState] = useState(AppState.currentState);
  useEffect(() => {
    const listener = AppState.addEventListener('change', setAppState);
    return () => listener.remove();
  }, []);
  useEffect(() => {
    const listener = AccessibilityInfo.addEventListener('screenReaderChanged', setIsReading);
    AccessibilityInfo.isScreenReaderEnabled().then(setIsReading, () => undefined);
    return () => listener.remove();
  }, []);
  return { isHeld: appState === 'background' || (isReading && isUseful), holdProps: {} };
}
