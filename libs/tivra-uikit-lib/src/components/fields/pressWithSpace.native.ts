export const pressWithSpace = {};
