// `npm run check`: form, lint and types, side by side; what has not changed is not read again.
import { execFile } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';

import {
  installPackages,
  root,
  stateFolder,
  toolPath,
  whenChanged,
  writeSchemaTypes,
} from './setup.mjs';

const remember = (name) => ['--cache', '--cache-location', join(stateFolder, name)];

const types = (project) => {
  const notes = join(stateFolder, `types-${project.replaceAll('/', '-')}`);
  return ['tsc', '--noEmit', '--project', project, '--incremental', '--tsBuildInfoFile', notes];
};

const checks = {
  Form: ['prettier', '--check', '--log-level=warn', '.', ...remember('form')],
  Lint: ['eslint', '--max-warnings=0', '.', ...remember('lint')],
  'Types in browsers': types('tsconfig.json'),
  'Types on phones': types('tsconfig.native.json'),
  'Types of the sandbox': types('sandbox/tsconfig.json'),
  'Types of the art': types('scripts/art/tsconfig.json'),
  'Documents against the schema': ['gql.tada', 'check'],
};

async function check([title, [name, ...args]]) {
  const start = Date.now();
  try {
    await promisify(execFile)(name, args, {
      cwd: root,
      env: { ...process.env, PATH: toolPath },
      maxBuffer: Infinity,
    });
    console.log(`${title}: good (${Math.round((Date.now() - start) / 1000)} s)`);
  } catch ({ stdout, stderr, message }) {
    console.log(`${title}: ${`${stdout}${stderr}`.trim() || message}`);
    process.exitCode = 1;
  }
}

await installPackages();
writeSchemaTypes();
// The linter's notes know nothing of the packages that a file may import.
whenChanged('packages', readFileSync(join(root, 'package.json')), root, () =>
  rmSync(join(stateFolder, 'lint'), { force: true }),
);
await Promise.all(Object.entries(checks).map(check));
