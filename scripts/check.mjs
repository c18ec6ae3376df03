// `npm run check`: formatting, lint and types, in parallel and incrementally.
import { execFile } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { getHeapStatistics } from 'node:v8';

import getProcessLimit from './getProcessLimit.js';
import {
  installPackages,
  root,
  runIfChanged,
  stateFolder,
  toolPath,
  writeSchemaTypes,
} from './setup.mjs';

const cacheIn = (name) => ['--cache', '--cache-location', join(stateFolder, name)];

const types = (project) => {
  const infoFile = join(stateFolder, `types-${project.replaceAll('/', '-')}`);
  return ['tsc', '--noEmit', '--project', project, '--incremental', '--tsBuildInfoFile', infoFile];
};

/** The largest first. */
const checks = {
  'Browser types': types('tsconfig.json'),
  'Phone types': types('tsconfig.native.json'),
  Lint: ['eslint', '--max-warnings=0', '.', ...cacheIn('lint')],
  Formatting: ['prettier', '--check', '--log-level=warn', '.', ...cacheIn('form')],
  'Sandbox types': types('sandbox/tsconfig.json'),
  'Art types': types('scripts/art/tsconfig.json'),
  'GraphQL documents': ['gql.tada', 'check'],
};

/** Memory of the largest check in MB; it takes more when much has changed since its last run. */
const MEMORY = 2500;
/** By default, Node uses at most half the memory of a small machine. */
const limit = Math.max(MEMORY, Math.floor(getHeapStatistics().heap_size_limit / 1024 ** 2));
const env = {
  ...process.env,
  PATH: toolPath,
  NODE_OPTIONS: `--max-old-space-size=${limit} ${process.env.NODE_OPTIONS ?? ''}`,
};

async function check([title, [name, ...args]]) {
  const start = Date.now();
  try {
    await promisify(execFile)(name, args, { cwd: root, env, maxBuffer: Infinity });
    console.log(`${title}: passed (${Math.round((Date.now() - start) / 1000)} s)`);
  } catch ({ stdout, stderr, message, signal }) {
    const output = `${stdout}${stderr}`.trim() || message;
    const isKilled = signal === 'SIGKILL';
    console.log(`${title}: ${isKilled ? 'killed by the system, out of memory' : output}`);
    process.exitCode = 1;
  }
}

await installPackages();
writeSchemaTypes();
// The linter's cache ignores package.json, which decides what a file may import.
runIfChanged('packages', readFileSync(join(root, 'package.json')), root, () =>
  rmSync(join(stateFolder, 'lint'), { force: true }),
);
const queue = Object.entries(checks);
async function runQueue() {
  for (let next = queue.shift(); next; next = queue.shift()) await check(next);
}
await Promise.all(Array.from({ length: getProcessLimit(MEMORY) }, runQueue));
