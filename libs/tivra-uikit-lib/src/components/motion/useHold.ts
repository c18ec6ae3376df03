import { useState } from 'react';

/**
 * Whether what moves or leaves by itself has to wait: somebody is at it with the pointer or the
 * keyboard. Its box takes `holdProps`.
 */
export function useHold(_isUseful = true) {
  const [isPointed, setIsPointed] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  return {
    isHeld: isPointed || isFocused,
    holdProps: {
      onPointerEnter: () => setIsPointed(true),
      onPointerLeave: () => setIsPointed(false),
      onFocus: () => setIsFocused(true),
      onBlur: () => setIsFocused(false),
    },
  };
}
