/** Phones do this by themselves. */
export function keepCaret() {}

/** Their keyboards have no such key. */
export const deletesForward = () => false;
