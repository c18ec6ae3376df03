import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import bundledVersions from 'expo/bundledNativeModules.json';
import { satisfies } from 'semver';

import { dependencies, devDependencies } from '../package.json';

const expected: Record<string, string> = bundledVersions;

function readVersion(name: string): string {
  const file = join(__dirname, '..', 'node_modules', name, 'package.json');
  return JSON.parse(readFileSync(file, 'utf8')).version;
}

test('installed packages match the versions Expo expects', () => {
  const mismatches = Object.keys({ ...dependencies, ...devDependencies })
    .filter((name) => name in expected)
    .map((name) => [name, readVersion(name)] as const)
    .filter(([name, version]) => !satisfies(version, expected[name] ?? ''));
  expect(Object.fromEntries(mismatches)).toEqual({});
});
