import { isValidPhoneNumber, joinPhoneNumber, splitPhoneNumber } from './phoneNumber';

const france = { iso: 'FR', prefix: '+33' };
const canada = { iso: 'CA', prefix: '+1' };
const saintLucia = { iso: 'LC', prefix: '+1758' };
const italy = { iso: 'IT', prefix: '+39' };
const countries = [canada, { iso: 'US', prefix: '+1' }, france, saintLucia, italy];

test.each([
  ['+33612345678', france, '0612345678'],
  ['0033 6 12 34 56 78', france, '0612345678'],
  ['33612345678', france, '0612345678'],
  ['+33 (0)6 12 34 56 78', france, '0612345678'],
  ['+17584512345', saintLucia, '04512345'],
  ['+15145550133', canada, '05145550133'],
  ['+390669821234', italy, '0669821234'],
  // Here, 33 is part of the number and not a prefix.
  ['0133456789', null, '0133456789'],
  ['+999123', null, '999123'],
  [null, null, ''],
])('%s', (stored, phoneCountry, phoneNumber) => {
  expect(splitPhoneNumber(stored, countries)).toEqual({ phoneCountry, phoneNumber });
});

test.each([
  ['+33', '06 12 34 56 78', '+33612345678'],
  ['+33', '+33 6-12 34', '+3361234'],
  ['+33', '0033 (0)6.12.34.56.78', '+33612345678'],
  ['+32', '0475/12.34.56', '+32475123456'],
  ['+352', '621 123 456', '+352621123456'],
  ['+41', '041 210 12 34', '+41412101234'],
  ['+377', '06 12 34 56 78', '+377612345678'],
  ['+49', '0151 23456789', '+4915123456789'],
  ['+34', '612 34 56 78', '+34612345678'],
  ['+39', '393 123 4567', '+393931234567'],
  ['+39', '06 6982 1234', '+390669821234'],
  ['+39', '+39 06 6982 1234', '+390669821234'],
  ['+351', '912 345 678', '+351912345678'],
  ['+44', '+44 (0)7911 123456', '+447911123456'],
  ['+48', '48 361 12 34', '+48483611234'],
  ['+590', '0590 12 34 56', '+590590123456'],
  ['+216', '21 612 345', '+21621612345'],
  ['+221', '77 123 45 67', '+221771234567'],
  ['+1', '(514) 555-0133', '+15145550133'],
  ['+1', '1-514-555-0133', '+15145550133'],
  ['+1758', '758-451-2345', '+17584512345'],
])('prefix %s: %s becomes %s', (prefix, phoneNumber, stored) => {
  const phoneCountry = { iso: '', prefix };
  expect(isValidPhoneNumber(phoneCountry, phoneNumber)).toBe(true);
  expect(joinPhoneNumber({ phoneCountry, phoneNumber })).toBe(stored);
  // Editing a stored number must not change it.
  expect(joinPhoneNumber(splitPhoneNumber(stored, [phoneCountry]))).toBe(stored);
});

test.each([
  [france, '06123456789'],
  [france, '612345678'],
  [france, '33612345678'],
  [france, '+32475123456'],
  [france, '06 12 34 56 78 home'],
  [canada, '+32475123456'],
  [canada, ''],
  [saintLucia, '5145550133'],
  [saintLucia, '0123456789012'],
])('%j rejects %s', (country, phoneNumber) => {
  expect(isValidPhoneNumber(country, phoneNumber)).toBe(false);
});
