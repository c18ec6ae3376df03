import { existsSync, readFileSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { root, runIfChanged, tool } from './setup.mjs';

const sources = [
  'src',
  'libs',
  'gallery',
  'index.ts',
  'app.config.ts',
  'app.permissions.json',
  'app.services.json',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'scripts/patch.mjs',
];
const webFolder = join(root, 'dist', 'web');

function readSources() {
  const parts = [];
  // The sandbox's own port and host don't affect the app.
  const settings = Object.entries(process.env).filter(([name]) =>
    /^TIVRA_(?!SANDBOX_(PORT|HOST)$)/.test(name),
  );
  parts.push(JSON.stringify(settings.sort()));
  const visit = (path) => {
    if (!existsSync(path)) return;
    if (!statSync(path).isDirectory()) return void parts.push(path, readFileSync(path, 'base64'));
    for (const name of readdirSync(path).sort()) visit(join(path, name));
  };
  for (const source of sources) visit(join(root, source));
  return parts.join('\n');
}

/** Builds the web app if a source or a setting has changed. */
export function buildWeb() {
  runIfChanged('web', readSources(), join(webFolder, 'index.html'), () => {
    console.log('Building the app for the browser…');
    tool('expo', ['export', '--platform', 'web', '--output-dir', 'dist/web'], {
      quiet: true,
      // The caller sets the environment; tests must not pick up this computer's .env.local.
      env: { CI: '1', EXPO_NO_DOTENV: '1' },
    });
  });
}
