import { readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';

import { stateFolder, tool } from './setup.mjs';

/** Builds the phone bundles, unminified for readable stack traces; returns one per system. */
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
