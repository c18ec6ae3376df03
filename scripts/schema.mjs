// `npm run schema`: regenerates the schema's types and enumerations, and checks every document.
import { writeEnumerations } from './enumerations.mjs';
import { installPackages, tool, writeSchemaTypes } from './setup.mjs';

await installPackages();
writeSchemaTypes();
await writeEnumerations();
tool('gql.tada', ['check']);
