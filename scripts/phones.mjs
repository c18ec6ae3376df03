// `npm run phones`: whether the app works on both systems, as far as a computer can tell.
import { readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';

import { installPackages, node, root, run, tool } from './setup.mjs';

installPackages();

const folder = join(root, '.tivra', 'phones');
rmSync(folder, { recursive: true, force: true });
// Left readable, so that an error tells its place.
const options = ['--no-bytecode', '--no-minify', '--output-dir', folder];
const env = { CI: '1', EXPO_NO_DOTENV: '1' };
tool('expo', ['export', '--platform', 'android', '--platform', 'ios', ...options], {
  quiet: true,
  env,
});

for (const system of ['android', 'ios']) {
  const bundles = join(folder, '_expo', 'static', 'js', system);
  console.log(`── ${system}`);
  const bundle = join(bundles, readdirSync(bundles)[0]);
  run(node, [join('scripts', 'phone', 'journey.mjs'), system, bundle]);
}
