import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import tested from 'expo/bundledNativeModules.json';
import { satisfies } from 'semver';

import { dependencies, devDependencies } from '../package.json';

const wanted: Record<string, string> = tested;

function readVersion(name: string): string {
  const file = join(__dirname, '..', 'node_modules', name, 'package.json');
  return JSON.parse(readFileSync(file, 'utf8')).version;
}

test('installed packages match the versions Expo expects', () => {
  const others = Object.keys({ ...dependencies, ...devDependencies })
    .filter((name) => name in wanted)
    .map((name) => [name, readVersion(name)] as const)
    .filter(([name, version]) => !satisfies(version, wanted[name] ?? ''));
  expect(Object.fromEntries(others)).toEqual({});
});
