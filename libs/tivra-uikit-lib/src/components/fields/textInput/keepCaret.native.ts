/** Phones do this by themselves. */
export function keepCaret() {}
