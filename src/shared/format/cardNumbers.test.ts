/*
 * Checks that a masked or partial card number is grouped in fours with a shorter last group, and
 * that typing keeps only digits.
 */
import { panFormatter, panFormatterSpacing } from './cardNumbers';

test.each([
  ['5391********4821', '5391 •••• •••• 4821'],
  ['539148', '5391 48'],
  ['', ''],
])('"%s" is shown as "%s"', (code, formatted) => {
  expect(panFormatterSpacing(code)).toBe(formatted);
});

test('reduces a typed number to its digits', () => {
  expect(panFormatter(' 5391 4821-0000.1234 ')).toBe('5391482100001234');
});
