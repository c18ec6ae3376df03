/** The `hitSlop` that gives a small control a 44-point touch target. */
export const getHitSlop = (size: number) => Math.max(0, (44 - size) / 2);
