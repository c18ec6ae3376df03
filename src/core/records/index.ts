export * from './appFeatures';
export { createUserRecord, resetUserRecords } from './createUserRecord';
export { getNow, updateNow, useNow, useNowOf } from './now';
export * from './tivraBirdStates';
