import { constants, deflateRawSync } from 'node:zlib';

import { disclaimer } from './disclaimer';
import { readNotices } from './readNotices';

const text = `Licence « MIT » – €\n\n${Array.from({ length: 2000 }, (_, line) => `${line * line}`).join(' and ')}\n`;

test.each([
  ['stored blocks', { level: 0 }],
  ['fixed codes', { strategy: constants.Z_FIXED }],
  ['dynamic codes', { level: 9 }],
])('inflates %s, keeping empty lines', (_way, options) => {
  const compressed = deflateRawSync(text, options).toString('base64');
  expect(readNotices(compressed)).toEqual(text.split('\n'));
});

test.each([
  ['no data', ''],
  ['invalid data', 'é'],
  ['truncated data', deflateRawSync(text).toString('base64').slice(0, 400)],
])('returns [] for %s', (_what, compressed) => expect(readNotices(compressed)).toEqual([]));

test('contains the licences of the bundled libraries', () => {
  const notices = readNotices(disclaimer).join('\n');
  expect(notices).toContain('react-native');
  expect(notices).toContain('Permission is hereby granted, free of charge');
  expect(notices).toContain('SIL OPEN FONT LICENSE');
});
