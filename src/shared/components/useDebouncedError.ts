import { useEffect, useState } from 'react';

const DEBOUNCE_DELAY = 1000;

/**
 * Delays a field's error until the user pauses or leaves the field: the 3 of "30" is no mistake
 * yet. An error that is already visible updates at once.
 */
export function useDebouncedError(message: string | undefined) {
  const [keys, setKeys] = useState(0);
  const isTyping = keys > 0;

  useEffect(() => {
    if (!isTyping) return undefined;
    const pause = setTimeout(() => setKeys(0), DEBOUNCE_DELAY);
    return () => clearTimeout(pause);
  }, [keys, isTyping]);

  return {
    message: isTyping ? undefined : message,
    onTyping() {
      if (isTyping || !message) setKeys((count) => count + 1);
    },
    onTypingEnd: () => setKeys(0),
  };
}
