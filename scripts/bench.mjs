// `npm run bench`: whether the app still starts and reacts as fast as it should.
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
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

function bundle(platform, entry, output) {
  const options = ['--platform', platform, '--dev', 'false', '--minify', 'true'];
  const files = ['--entry-file', entry, '--bundle-output', join(folder, output)];
  tool('expo', ['export:embed', ...options, ...files], {
    quiet: true,
    env: { CI: '1', EXPO_NO_DOTENV: '1' },
  });
}

installPackages();
const browser = installBrowser();
writeSchemaTypes();
buildWeb();

rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
const emptyApp = join('scripts', 'bench', 'emptyApp.tsx');
bundle('web', emptyApp, 'emptyApp.js');
bundle('web', join('scripts', 'bench', 'shopChoices.ts'), 'shopChoices.js');
for (const system of ['android', 'ios']) {
  bundle(system, emptyApp, `${system}-empty.js`);
  bundle(system, 'index.ts', `${system}.js`);
}
const page = '<!doctype html><div id="root"></div><script src="/emptyApp.js" defer></script>';
writeFileSync(join(folder, 'index.html'), page);

const options = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON'];
run(node, [...options, join('scripts', 'bench', 'measure.ts')], {
  env: { TIVRA_BROWSER: browser },
});
