import type { KeyboardEvent } from 'react';

import type { Turning } from './Turning';

/** The arrow keys turn the pages. The new one is read out, unless they turn by themselves. */
export function turningProps({ turn, place, isPlaying }: Turning) {
  return {
    role: 'group',
    'aria-label': place,
    'aria-live': isPlaying ? 'off' : 'polite',
    tabIndex: 0,
    onKeyDown({ key }: KeyboardEvent) {
      if (key === 'ArrowRight') turn(1);
      if (key === 'ArrowLeft') turn(-1);
    },
  } as const;
}
