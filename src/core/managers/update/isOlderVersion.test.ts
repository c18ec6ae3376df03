import { isOlderVersion } from './isOlderVersion';

test.each([
  ['2.3.0', '2.4.0', true],
  ['2.9.1', '2.10', true],
  ['2.4.0', '2.4.0', false],
  ['2.4', '2.4.0', false],
  ['3.0.0', '2.9.9', false],
  ['2.4.0', '0.0.0', false],
  ['2.4.0', 'soon', false],
])('%s is older than %s: %s', (version, than, expected) =>
  expect(isOlderVersion(version, than)).toBe(expected),
);
