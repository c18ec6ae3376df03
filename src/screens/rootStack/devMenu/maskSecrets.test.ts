import { maskStoredText, stringifySafely } from './maskSecrets';

test('masks codes, PINs, tokens, card numbers, addresses and answers to employers', () => {
  const card = {
    'generateCardBarcode({"cardId":7})': { file: 'iVBORw0' },
    owner: { birthDate: '1990-04-17', addressLine1: '12 rue des Lilas', zipCode: '69003' },
    details: { pin: '4821', publicToken: '998877665' },
    codes: { primary: 'ABCD-1', secondary: '77' },
    note: 'paid with 4970 1012 3456 7890',
    answer: { __typename: 'PacAdditionalData', id: '1', value: 'Married' },
    price: { value: '30', currency: 'EUR' },
  };
  const text = stringifySafely(card);
  expect(text).not.toMatch(/4821|998877665|ABCD-1|"77"|4970|3456|iVBOR|1990|Lilas|69003|Married/);
  expect(text).toMatch(/7890/);
  expect(text).toMatch(/"30"/);
});

test('masks secrets inside stored JSON', () => {
  expect(maskStoredText('{"cvv":"123","date":1767225600000}')).toEqual({
    cvv: '••••',
    date: 1767225600000,
  });
  expect(maskStoredText('4970101234567890')).toBe('•••• 7890');
  expect(maskStoredText('true')).toBe(true);
});
