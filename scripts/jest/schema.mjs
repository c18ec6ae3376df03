/** Jest may be the first to run after somebody has changed the schema. */
export { writeSchemaTypes as default } from '../setup.mjs';
