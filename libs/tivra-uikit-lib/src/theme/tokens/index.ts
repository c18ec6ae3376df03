export { comp } from './comp';
export { core } from './core';
export { sem } from './sem';
export type { Leaf } from './leaf';
export type { ShadowRecord } from './shadow';
export type { Typography } from './typography';
