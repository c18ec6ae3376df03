/** Latest x position by pipe id. Each pipe moves itself, but the list has to prune them. */
export const pipePositions = new Map<number, number>();
