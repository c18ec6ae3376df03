export const controlKeys = {};
