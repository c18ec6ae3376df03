import { isReturn } from './isReturn';

test.each([
  ['https://tivra.example/payment?id=7', 'tivra.example', true],
  ['https://my.tivra.example/payment', 'tivra.example', true],
  ['https://bank.example/3ds?back=https://tivra.example/payment', 'tivra.example', false],
  ['https://bank.example/back/tivra.example/payment', 'tivra.example', false],
  ['https://tivra.example.bank.example/payment', 'tivra.example', false],
  // The sandbox serves the bank's page from the same domain.
  ['http://localhost:4400/payment', 'localhost:4400/payment', true],
  ['http://localhost:4400/pay/7', 'localhost:4400/payment', false],
])('%s returns to %s: %s', (url, webDomain, expected) => {
  expect(isReturn(url, webDomain)).toBe(expected);
});
