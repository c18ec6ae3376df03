/** `npm run theme`: precomputes the theme's values, so that no start has to. */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { inspect } from 'node:util';

import { format, resolveConfig } from 'prettier';

import './appImports.ts';

const folder = join(import.meta.dirname, '../libs/tivra-uikit-lib/src/theme');
const { mergedTheme } = await import(join(folder, 'mergedTheme'));

const file = join(folder, 'themeValues.ts');
const values = inspect(mergedTheme, { depth: null, breakLength: Infinity });
const source = `import type { mergedTheme } from './mergedTheme';

// Written by \`npm run theme\`.
export const themeValues: typeof mergedTheme = ${values};
`;
writeFileSync(file, await format(source, { ...(await resolveConfig(file)), filepath: file }));
