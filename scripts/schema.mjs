// `npm run schema`: the schema's types anew, and every document held against it.
import { installPackages, tool, writeSchemaTypes } from './setup.mjs';

installPackages();
writeSchemaTypes();
tool('gql.tada', ['check']);
