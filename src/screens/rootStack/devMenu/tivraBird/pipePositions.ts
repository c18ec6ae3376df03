/** Where each pipe was last seen, by its id: pipes move on their own, the list prunes them. */
export const pipePositions = new Map<number, number>();
