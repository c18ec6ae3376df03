import type { KeyboardEvent } from 'react';

/** The space bar presses check boxes, switches and radio buttons, as it does buttons. */
export function pressOnSpace(onPress: () => void) {
  return {
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== ' ') return;
      event.preventDefault();
      onPress();
    },
  };
}
