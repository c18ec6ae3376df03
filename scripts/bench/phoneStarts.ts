import { execFileSync } from 'node:child_process';
import { dirname, join } from 'node:path';

import { EXPECTED_CALLS, median, type Row } from './rows.ts';

const MORE_LUNCHES = 432;

function run(script: string, args: string[], options: string[] = []) {
  const all = [...options, '--disable-warning=MODULE_TYPELESS_PACKAGE_JSON'];
  return execFileSync(process.execPath, [...all, join(import.meta.dirname, script), ...args]);
}

/** Runs the phone bundles without a phone. Saved state is stored, and deleted, with them. */
export function measurePhoneStarts(bundles: { android: string; ios: string }): Row[] {
  const folder = dirname(bundles.ios);
  const saveHome = (lunches: number) => {
    const file = join(folder, `home-${lunches}.json`);
    run('saveOnPhone.mjs', [bundles.ios, file, String(lunches)]);
    return file;
  };
  const [home, olderHome] = [saveHome(0), saveHome(MORE_LUNCHES)];

  return (['android', 'ios'] as const).flatMap((system) => {
    const expected = EXPECTED_CALLS[system];
    const starts: [string, number, string[]][] = [
      [`static welcome screen on ${system}`, expected.staticWelcome, ['tivra-sign-in']],
      [`home on ${system}`, expected.home, ['Total balance', home]],
      [`home after ${MORE_LUNCHES} more lunches`, expected.home, ['Total balance', olderHome]],
    ];
    return starts.map(([what, expectedCalls, args], index) => {
      const cache = join(folder, `${system}-${index}.cache`);
      const time = () =>
        Number(run('timeOnPhone.mjs', [bundles[system], cache, ...args], ['--jitless']));
      time();
      return {
        what,
        calls: Number(run('countOnPhone.mjs', [bundles[system], ...args])),
        expected: expectedCalls,
        ms: median([time(), time(), time()]),
      };
    });
  });
}
