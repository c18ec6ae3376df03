export * from './enumerations';
export { possibleTypes } from './possibleTypes';
