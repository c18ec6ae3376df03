import { createI18n } from '@/i18n';

import { getCardBrandingWithScheme } from './branding';
import { findBrand, isCardNumber, readExpiry } from './cardNumber';
import { toSchemesData } from './schemes';

test.each([
  ['4970100000073003', true, 'visa'],
  ['4970100000073030', false, 'visa'],
  ['497010000007', false, 'visa'],
  ['5555555555554444', true, 'mastercard'],
  ['2223003122003222', true, 'mastercard'],
  ['2721000000000004', true, undefined],
  ['378282246310005', true, undefined],
  ['', false, undefined],
])('%s: valid %s, %s', (digits, isValid, brand) => {
  expect([isCardNumber(digits), findBrand(digits)]).toEqual([isValid, brand]);
});

test.each([
  ['06/27', { expiryMonth: '06', expiryYear: '27' }],
  ['05/27', undefined],
  ['13/28', undefined],
  ['12/90', undefined],
  ['12/2', undefined],
])('reads the expiry date %s on 30 June 2027', (text, expiry) => {
  expect(readExpiry(text, new Date(2027, 5, 30, 23).getTime())).toEqual(expiry);
});

const i18n = createI18n('en');

test.each([
  [{ scheme: 'visa' }, true, ['Visa']],
  [{ scheme: 'visa', scheme_local: 'cartes_bancaires' }, true, ['Visa', 'Cartes Bancaires']],
  [{ scheme: 'visa', scheme_local: 'bancontact' }, true, []],
  [{ scheme: 'amex', scheme_local: 'cartes_bancaires' }, true, ['Cartes Bancaires']],
  [{ scheme: 'cartes_bancaires' }, false, ['Cartes Bancaires']],
  [{ scheme: 'amex' }, false, []],
  [{}, false, []],
])('%j: accepted %s, schemes %j', (metadata, isAccepted, labels) => {
  const { isValidCard, schemes } = toSchemesData(metadata);
  expect(isValidCard).toBe(isAccepted);
  expect(getCardBrandingWithScheme(i18n, schemes).map(({ label }) => label)).toEqual(labels);
});
