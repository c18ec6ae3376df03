/** Phones take the touch away from what is dragged. */
export function ignoreClick() {}
