import {
  findCardIdNumber,
  findCardNumber,
  findExpiryDate,
  getExpiryMonthAndYear,
  getLastFourDigitsOfCardNumber,
} from './recognisers';

test.each([
  ['a Visa in groups', ['VISA', '4970 1000 0007 3003', '12/27'], '4970100000073003'],
  ['a Mastercard', ['5130-0000-0000-3003'], '5130000000003003'],
  ['a newer Mastercard', ['2720990000000007'], '2720990000000007'],
  ['an American Express', ['3782 822463 10005'], '378282246310005'],
  ['two numbers', ['4970100000073003', '5130000000003003'], '5130000000003003'],
  ['surrounding digits', ['12 3782 822463 10005 123'], '12378282246310005123'],
  ['an old Visa of 13 digits', ['4970 1000 0007 3'], ''],
  ['a number over two lines', ['4970 1000', '0007 3003'], ''],
  ['another network', ['6011 0000 0000 0004'], ''],
])('card number: %s', (_, lines, number) => {
  expect(findCardNumber(lines)).toBe(number);
  expect(getLastFourDigitsOfCardNumber(lines)).toBe(number.slice(-4));
});

test.each([
  [['ID 123456789', '987654321'], '123456789'],
  [['No.123456789.'], '123456789'],
  [['1234567890'], null],
  [['A123456789'], null],
  [['123 456 789'], null],
])('the id in %j', (lines, id) => {
  expect(findCardIdNumber(lines)).toBe(id);
});

test.each([
  ['12/27', '12', '27'],
  ['12/2027', '12', '27'],
  ['1227', '12', '27'],
  ['122027', '12', '27'],
  // Other text on the same line prevents a match.
  ['EXP 12/27', null, null],
  ['12 / 27', null, null],
  ['13/27', null, null],
])('the expiry in "%s"', (line, expiryMonth, expiryYear) => {
  const expiryDate = findExpiryDate(['LEA GARNIER', line]);
  expect(getExpiryMonthAndYear(expiryDate)).toEqual({ expiryMonth, expiryYear });
});
