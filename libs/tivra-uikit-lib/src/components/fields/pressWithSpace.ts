import type { KeyboardEvent } from 'react';

/** In a browser the space bar presses buttons alone; check boxes, switches and options need it. */
export const pressWithSpace = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    if (event.key !== ' ' || event.currentTarget.role === 'button') return;
    event.preventDefault();
    event.currentTarget.click();
  },
};
