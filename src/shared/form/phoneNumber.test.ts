import { isNumberOf, joinPhoneNumber, splitPhoneNumber } from './phoneNumber';

const france = { iso: 'FR', prefix: '+33' };
const canada = { iso: 'CA', prefix: '+1' };
const saintLucia = { iso: 'LC', prefix: '+1758' };
const countries = [canada, { iso: 'US', prefix: '+1' }, france, saintLucia];

test.each([
  ['+33612345678', france, '0612345678'],
  ['0033 6 12 34 56 78', france, '0612345678'],
  ['33612345678', france, '0612345678'],
  ['+33 (0)6 12 34 56 78', france, '0612345678'],
  ['+17584512345', saintLucia, '04512345'],
  ['+15145550133', canada, '05145550133'],
  // The 33 stands inside the number, not before it.
  ['0133456789', null, '0133456789'],
  ['+999123', null, '999123'],
  [null, null, ''],
])('%s', (stored, phoneCountry, phoneNumber) => {
  expect(splitPhoneNumber(stored, countries)).toEqual({ phoneCountry, phoneNumber });
});

test('a number is stored with its prefix, and without the 0 that is dialled at home', () => {
  expect(joinPhoneNumber({ phoneCountry: france, phoneNumber: '0612345678' })).toBe('+33612345678');
  expect(joinPhoneNumber({ phoneCountry: france, phoneNumber: '' })).toBe('');
  expect(joinPhoneNumber({ phoneCountry: france, phoneNumber: '+33 6-12 34' })).toBe('+3361234');
});

test.each([
  [france, '0612345678', true],
  [france, '06123456789', false],
  [france, '612345678', false],
  [france, '06 12 34 56 78', true],
  [france, '+33612345678', true],
  [france, '0033 (0)6.12.34.56.78', true],
  [france, '+32475123456', false],
  [france, '06 12 34 56 78 home', false],
  [canada, '05145550133', true],
  [saintLucia, '0123456789012', false],
])('%j has the number %s: %s', (country, phoneNumber, expected) => {
  expect(isNumberOf(country, phoneNumber)).toBe(expected);
});
