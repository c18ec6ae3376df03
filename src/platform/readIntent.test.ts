import { readIntent } from './readIntent';

test.each([
  [
    'intent://pay/7?back=https://a#Intent;scheme=bank;package=com.bank;end',
    'bank://pay/7?back=https://a',
  ],
  ['intent:7#part#Intent;action=view;S.scheme=no;scheme=bank;end', 'bank:7#part'],
  ['intent:#Intent;package=com.bank;end', 'intent:#Intent;package=com.bank;end'],
  ['bank://pay', 'bank://pay'],
])('%s', (address, described) => {
  expect(readIntent(address)).toBe(described);
});
