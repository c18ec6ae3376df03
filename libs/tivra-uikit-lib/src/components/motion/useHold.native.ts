import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Whether what moves or leaves by itself has to wait: a screen reader runs, whose user needs time to
 * get there. `isUseful` is false where nothing could be done there.
 */
export function useHold(isUseful = true) {
  const [isReading, setIsReading] = useState(false);
  useEffect(() => {
    const listener = AccessibilityInfo.addEventListener('screenReaderChanged', setIsReading);
    AccessibilityInfo.isScreenReaderEnabled().then(setIsReading, () => undefined);
    return () => listener.remove();
  }, []);
  return { isHeld: isReading && isUseful, holdProps: {} };
}
