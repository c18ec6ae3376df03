import type { KeyboardEvent } from 'react';

/** The arrow keys turn the pages. */
export function turningProps(turn: (by: 1 | -1) => void, _hasControls: boolean) {
  return {
    role: 'group',
    tabIndex: 0,
    onKeyDown({ key }: KeyboardEvent) {
      if (key === 'ArrowRight') turn(1);
      if (key === 'ArrowLeft') turn(-1);
    },
  } as const;
}
