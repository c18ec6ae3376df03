import { useEffect, useState } from 'react';

const PAUSE = 1000;

/**
 * Delays a field's error until the user pauses or leaves the field: the 3 of "30" is no mistake
 * yet. An error that is already visible updates at once.
 */
export function useAfterTyping(message: string | undefined) {
  const [keys, setKeys] = useState(0);
  const isTyping = keys > 0;

  useEffect(() => {
    if (!isTyping) return undefined;
    const pause = setTimeout(() => setKeys(0), PAUSE);
    return () => clearTimeout(pause);
  }, [keys, isTyping]);

  return {
    message: isTyping ? undefined : message,
    noteKey() {
      if (isTyping || !message) setKeys((count) => count + 1);
    },
    noteEnd: () => setKeys(0),
  };
}
