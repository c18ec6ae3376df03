export * from './appFeatures';
export { createUserRecord, resetUserRecords } from './createUserRecord';
export * from './offerWallHandlerInfos';
export * from './profileHandlerInfos';
export * from './tivraBirdStates';
