import { parseIntentUrl } from './parseIntentUrl';

test.each([
  [
    'intent://pay/7?back=https://a#Intent;scheme=bank;package=com.bank;end',
    { target: 'bank://pay/7?back=https://a' },
  ],
  ['intent:7#part#Intent;action=view;S.scheme=no;scheme=bank;end', { target: 'bank:7#part' }],
  [
    'intent:#Intent;package=com.bank;S.browser_fallback_url=https%3A%2F%2Fbank%2Fapp%3Fid%3D7;end',
    {
      target:
        'intent:#Intent;package=com.bank;S.browser_fallback_url=https%3A%2F%2Fbank%2Fapp%3Fid%3D7;end',
      fallback: 'https://bank/app?id=7',
    },
  ],
  [
    'intent://pay#Intent;scheme=bank;S.browser_fallback_url=file%3A%2F%2F;end',
    { target: 'bank://pay' },
  ],
  ['bank://pay', { target: 'bank://pay' }],
])('%s', (url, expected) => {
  expect(parseIntentUrl(url)).toEqual(expected);
});
