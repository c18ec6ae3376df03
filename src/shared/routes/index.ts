export { navigationRef } from './navigationRef';
export * from './params';
export * from './tabs';
