// `npm start`: everything that the app needs, from a fresh clone to its first screen.
import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';

import { buildWeb } from './build-web.mjs';
import { startBundler } from './bundler/startBundler.mjs';
import { installPackages, node, root, writeSchemaTypes } from './setup.mjs';

// This computer's own settings, which only Expo's commands load by themselves.
const localSettings = join(root, '.env.local');
if (existsSync(localSettings)) process.loadEnvFile?.(localSettings);

await installPackages();
// Not needed to run the app, but editors depend on them.
writeSchemaTypes();
const isDevelopment = process.argv.includes('--dev');
if (!isDevelopment) buildWeb();

const main = join(root, 'sandbox', 'main.ts');
const options = isDevelopment
  ? // Restarts the sandbox when its code changes; the bundler keeps running.
    ['--watch-path=sandbox', '--watch-preserve-output', main, String(await startBundler())]
  : [main];
const sandbox = spawn(node, options, { cwd: root, stdio: 'inherit' });
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => sandbox.kill(signal));
sandbox.on('exit', (code) => process.exit(code ?? 0));
