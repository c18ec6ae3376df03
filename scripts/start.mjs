// `npm start`: everything that the app needs, from a fresh clone to its first screen.
import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';

import { buildWeb } from './build-web.mjs';
import { startBundler } from './bundler/startBundler.mjs';
import { installPackages, node, root, writeSchemaTypes } from './setup.mjs';

// This computer's own settings; Expo's commands read them by themselves.
const ownSettings = join(root, '.env.local');
if (existsSync(ownSettings)) process.loadEnvFile?.(ownSettings);

await installPackages();
// Nothing here runs on them, but an editor does not get far without.
writeSchemaTypes();
const isDevelopment = process.argv.includes('--dev');
if (!isDevelopment) buildWeb();

const main = join(root, 'sandbox', 'main.ts');
const options = isDevelopment
  ? // A change of the sandbox starts it anew; the bundler goes on.
    ['--watch-path=sandbox', '--watch-preserve-output', main, String(await startBundler())]
  : [main];
const sandbox = spawn(node, options, { cwd: root, stdio: 'inherit' });
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => sandbox.kill(signal));
sandbox.on('exit', (code) => process.exit(code ?? 0));
