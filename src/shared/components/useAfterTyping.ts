import { useEffect, useState } from 'react';

const PAUSE = 1000;

/**
 * Holds back what is wrong with a text until its writer pauses or leaves: the 3 of "30" is no
 * mistake yet. What stands already changes at once.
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
