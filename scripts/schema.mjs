// `npm run schema`: the schema's types and enumerations anew, and every document held against it.
import { writeEnumerations } from './enumerations.mjs';
import { installPackages, tool, writeSchemaTypes } from './setup.mjs';

await installPackages();
writeSchemaTypes();
await writeEnumerations();
tool('gql.tada', ['check']);
