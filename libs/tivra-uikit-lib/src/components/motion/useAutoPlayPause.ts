import { useState } from 'react';

/**
 * Whether to suspend auto-play and timeouts: while the element is hovered or focused. Spread
 * `holdProps` on its container.
 */
export function useAutoPlayPause(_isUseful = true) {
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
