import { readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';

import { stateFolder, tool } from './setup.mjs';

/** The code that phones get, left readable so that an error tells its place; gives a file for each system. */
export function buildPhones() {
  const folder = join(stateFolder, 'phones');
  rmSync(folder, { recursive: true, force: true });
  const options = ['--no-bytecode', '--no-minify', '--output-dir', folder];
  tool('expo', ['export', '--platform', 'android', '--platform', 'ios', ...options], {
    quiet: true,
    env: { CI: '1', EXPO_NO_DOTENV: '1' },
  });
  return ['android', 'ios'].map((system) => {
    const bundles = join(folder, '_expo', 'static', 'js', system);
    return { system, bundle: join(bundles, readdirSync(bundles)[0]) };
  });
}
