import type { PressGuard } from '@/platform/pressGuard.types';

/** About as long as a screen takes to arrive, in milliseconds. */
const ARRIVAL = 300;
let shownAt = -ARRIVAL;

export const pressGuard: PressGuard = {
  hearScreen: () => {
    shownAt = performance.now();
  },
  isEarly: () => performance.now() - shownAt < ARRIVAL,
};
