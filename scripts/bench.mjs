// `npm run bench`: checks that the app starts and reacts with no more work than before.
import { mkdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';

import { buildPhones } from './build-phones.mjs';
import { buildWeb } from './build-web.mjs';
import {
  installBrowser,
  installPackages,
  node,
  run,
  stateFolder,
  tool,
  writeSchemaTypes,
} from './setup.mjs';

await installPackages();
const browser = installBrowser();
writeSchemaTypes();
buildWeb();
const phones = buildPhones();

const folder = join(stateFolder, 'bench');
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
const files = [
  ['--entry-file', join('scripts', 'bench', 'shopChoices.ts')],
  ['--bundle-output', join(folder, 'shopChoices.js')],
];
tool('expo', ['export:embed', '--platform', 'web', '--dev', 'false', ...files.flat()], {
  quiet: true,
  env: { CI: '1', EXPO_NO_DOTENV: '1' },
});

const options = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON'];
const bundles = phones.map(({ bundle }) => bundle);
run(node, [...options, join('scripts', 'bench', 'measure.ts'), ...bundles], {
  env: { TIVRA_BROWSER: browser },
});
