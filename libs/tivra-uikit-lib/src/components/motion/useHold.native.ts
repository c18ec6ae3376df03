import { useEffect, useState } from 'react';
import { AccessibilityInfo, AppState } from 'react-native';

/**
 * Whether what moves or leaves by itself has to wait: nobody sees it while the app is away, and
 * whoever has a screen reader needs time to get there. `isUseful` is false where nothing could be done
 * there.
 */
export function useHold(isUseful = true) {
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
