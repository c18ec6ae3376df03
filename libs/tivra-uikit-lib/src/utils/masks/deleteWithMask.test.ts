import { DATE_DDMMYYYY, DATE_MMYY } from './dateMasks';
import { deleteWithMask } from './deleteWithMask';
import { formatWithMask } from './formatWithMask';
import { cardNumberFormatter } from './formatterMasks';
import type { MaskFunction } from './mask';

/** '|' marks the caret. */
test.each<[key: 'Backspace' | 'Delete', before: string, after: string, mask: MaskFunction]>([
  ['Backspace', '4242 |1234', '4241 234', cardNumberFormatter],
  ['Backspace', '42|42 1234', '4421 234', cardNumberFormatter],
  ['Delete', '4242| 1234', '4242 234', cardNumberFormatter],
  ['Backspace', '12 / |25', '1 / 25', DATE_MMYY],
  ['Backspace', '12 / |', '12', DATE_MMYY],
  ['Delete', '12| / 25', '12 / 5', DATE_MMYY],
  ['Delete', '12| / ', '12 / ', DATE_MMYY],
  ['Backspace', '31 /| 12 / 2024', '3 / 12 / 2024', DATE_DDMMYYYY],
])('%s in "%s" leaves "%s"', (key, before, after, mask) => {
  const [head = '', tail = ''] = before.split('|');
  const isForward = key === 'Delete';
  const text = isForward ? head + tail.slice(1) : head.slice(0, -1) + tail;
  const remaining = deleteWithMask({ shown: head + tail, text, mask, isForward });
  expect(formatWithMask({ text: remaining, mask })).toBe(after);
});

test.each<[entered: string, shown: string, mask: MaskFunction]>([
  ['4970100000073003', '4970 1000 0007 3003', cardNumberFormatter],
  ['12/30', '12 / 30', DATE_MMYY],
  ['1230', '12 / 30', DATE_MMYY],
])('re-entering "%s" deletes nothing', (text, shown, mask) => {
  const remaining = deleteWithMask({ shown, text, mask, isForward: false });
  expect(formatWithMask({ text: remaining, mask })).toBe(shown);
});
