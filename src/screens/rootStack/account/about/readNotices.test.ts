import { constants, deflateRawSync } from 'node:zlib';

import { disclaimer } from './disclaimer';
import { readNotices } from './readNotices';

const text = `Licence « MIT » – €\n\n${Array.from({ length: 2000 }, (_, line) => `${line * line}`).join(' and ')}\n`;

test.each([
  ['as it is', { level: 0 }],
  ['with fixed codes', { strategy: constants.Z_FIXED }],
  ['with codes of its own', { level: 9 }],
])('reads a text compressed %s, its empty lines included', (_way, options) => {
  const compressed = deflateRawSync(text, options).toString('base64');
  expect(readNotices(compressed)).toEqual(text.split('\n'));
});

test.each([
  ['nothing', ''],
  ['another script', 'é'],
  ['half a text', deflateRawSync(text).toString('base64').slice(0, 400)],
])('reads no line from %s', (_what, compressed) => expect(readNotices(compressed)).toEqual([]));

test('the app names the libraries that it is built with', () => {
  const notices = readNotices(disclaimer).join('\n');
  expect(notices).toContain('react-native');
  expect(notices).toContain('Permission is hereby granted, free of charge');
  expect(notices).toContain('SIL OPEN FONT LICENSE');
});
