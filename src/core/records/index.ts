export * from './appFeatures';
export { createUserRecord, resetUserRecords } from './createUserRecord';
export * from './tivraBirdStates';
