// `npm run bench`: whether the app still starts and reacts as fast as it should.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { buildWeb } from './build-web.mjs';
import {
  installBrowser,
  installPackages,
  node,
  root,
  run,
  tool,
  writeSchemaTypes,
} from './setup.mjs';

const folder = join(root, '.tivra', 'bench');

function bundle(entry, output) {
  const [from, to] = [join('scripts', 'bench', entry), join(folder, output)];
  const options = ['--platform', 'web', '--dev', 'false', '--minify', 'true'];
  tool('expo', ['export:embed', ...options, '--entry-file', from, '--bundle-output', to], {
    quiet: true,
    env: { CI: '1', EXPO_NO_DOTENV: '1' },
  });
}

installPackages();
const browser = installBrowser();
writeSchemaTypes();
buildWeb();

mkdirSync(folder, { recursive: true });
bundle('emptyApp.tsx', 'emptyApp.js');
bundle('shopChoices.ts', 'shopChoices.js');
const page = '<!doctype html><div id="root"></div><script src="/emptyApp.js" defer></script>';
writeFileSync(join(folder, 'index.html'), page);

const options = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON'];
run(node, [...options, join('scripts', 'bench', 'measure.ts')], {
  env: { TIVRA_BROWSER: browser },
});
