import { useState } from 'react';

/**
 * Whether to suspend auto-play and timeouts: while the element is hovered or focused. Spread
 * `interactionProps` on its container.
 */
export function useAutoPlayPause(_hasAction = true) {
  const [isHovered, setIsHovered] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  return {
    isSuspended: isHovered || isFocused,
    interactionProps: {
      onPointerEnter: () => setIsHovered(true),
      onPointerLeave: () => setIsHovered(false),
      onFocus: () => setIsFocused(true),
      onBlur: () => setIsFocused(false),
    },
  };
}
