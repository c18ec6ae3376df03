import type { KeyboardEvent } from 'react';

const served = ['button', 'link'];

/** In a browser the space bar presses buttons alone; check boxes, switches and options need it. */
export const pressWithSpace = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    if (event.key !== ' ' || served.includes(event.currentTarget.role ?? '')) return;
    event.preventDefault();
    event.currentTarget.click();
  },
};
