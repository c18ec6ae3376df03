/** How far around a small control a finger still presses it. */
export const reachFor = (size: number) => Math.max(0, (44 - size) / 2);
