/** Updates the types in case the schema has changed since they were last written. */
export { writeSchemaTypes as default } from '../setup.mjs';
