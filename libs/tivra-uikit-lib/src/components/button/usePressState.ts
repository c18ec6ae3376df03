import { useState } from 'react';
import type { PressableProps } from 'react-native';

import type { ButtonState } from './buttonColors';

type Handlers = Pick<
  PressableProps,
  'onPressIn' | 'onPressOut' | 'onHoverIn' | 'onHoverOut' | 'disabled'
>;

/** Tracks the state of a pressable. The returned handlers also call the caller's. */
export function usePressState({ disabled, ...callerHandlers }: Handlers) {
  const [isPressed, setPressed] = useState(false);
  const [isHovered, setHovered] = useState(false);
  const state: ButtonState = disabled
    ? 'Disabled'
    : isPressed
      ? 'Pressed'
      : isHovered
        ? 'Hover'
        : 'Default';

  const handlers: Handlers = {
    onPressIn: (event) => {
      setPressed(true);
      callerHandlers.onPressIn?.(event);
    },
    onPressOut: (event) => {
      setPressed(false);
      callerHandlers.onPressOut?.(event);
    },
    onHoverIn: (event) => {
      setHovered(true);
      callerHandlers.onHoverIn?.(event);
    },
    onHoverOut: (event) => {
      setHovered(false);
      callerHandlers.onHoverOut?.(event);
    },
  };
  return { state, handlers };
}
