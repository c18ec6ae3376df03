import { i18n } from '@/core/localization';
import type { Recipient } from '@/data/distributions';

import { getBounds, getRemainder, getTotal, isOtherPerson } from './rules';

const euros = (value: string) => ({ value, currency: 'EUR' });
const to = (mail: string, value = '1'): Recipient => ({
  firstName: '',
  lastName: '',
  mail,
  sharedAmount: euros(value),
});

test.each([
  ['0.3', ['0.1', '0.2'], '0.3', '0'],
  ['100.00', ['33.33', '33.33', '33.34'], '100', '0'],
  ['50', [], '0', '50'],
  ['5', ['7.5'], '7.5', '-2.5'],
])('%s minus %j: total %s, rest %s', (left, amounts, total, remainder) => {
  const recipients = amounts.map((value) => to(value, value));
  expect(getTotal(recipients, 'EUR')).toEqual(euros(total));
  expect(getRemainder(euros(left), recipients)).toEqual(euros(remainder));
});

test.each([
  ['2.5', '150', '40', 2.5, 40],
  ['0', '150', '200', 1, 150],
  [null, null, '200', 1, 1],
  ['1', '150', '0', 1, 1],
  ['1', '150', '-3', 1, 1],
])('limits %s to %s, %s left: %s to %s', (minimum, maximum, left, min, max) => {
  const sharing = { minimumAmount: { value: minimum }, maximumAmount: { value: maximum } };
  expect(getBounds(sharing, euros(left))).toEqual({ min, max });
});

test.each([
  ['Lea@a.example', /same recipient/],
  ['Me@a.example', /own account/],
  ['tom@a.example', undefined],
])('recipient %s', (mail, expected) => {
  const message = isOtherPerson([to('lea@a.example')], 'ME@a.example')(mail, i18n);
  if (expected) expect(message).toMatch(expected);
  else expect(message).toBeUndefined();
});
