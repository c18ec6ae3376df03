import { useEffect, useState } from 'react';

const DEBOUNCE_DELAY = 1000;

/**
 * Delays a field's error until the user pauses or leaves the field: the 3 of "30" is no mistake
 * yet. An error that is already visible updates at once.
 */
export function useDebouncedError(message: string | undefined) {
  const [keystrokes, setKeystrokes] = useState(0);
  const isTyping = keystrokes > 0;

  useEffect(() => {
    if (!isTyping) return undefined;
    const timer = setTimeout(() => setKeystrokes(0), DEBOUNCE_DELAY);
    return () => clearTimeout(timer);
  }, [keystrokes, isTyping]);

  return {
    message: isTyping ? undefined : message,
    onTyping() {
      if (isTyping || !message) setKeystrokes((count) => count + 1);
    },
    onTypingEnd: () => setKeystrokes(0),
  };
}
