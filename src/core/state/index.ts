export * from './appFeatures';
export { createUserVar, resetUserVars } from './createUserVar';
export { getNow, updateNow, useNow, useNowAtResponse } from './now';
export * from './tivraBirdStates';
