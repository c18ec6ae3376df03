import { createI18n } from '@/i18n';

import { formatBankCode, isBic, isIban } from './bankRules';

const i18n = createI18n('en');

test.each([
  ['fr76 3000 6000 0112 3456 7890 189', true],
  ['BE68 5390 0754 7034', true],
  ['MT84MALT011000012345MTLCAST001S', true],
  ['FR76 3000 6000 0112 3456 7890 188', false],
  ['EE38 2200 2210 2014 5685', false],
  ['FR76', false],
  ['BE68-5390-0754-7034', false],
])('the IBAN %s is accepted: %s', (input, isAccepted) => {
  expect(isIban(formatBankCode(input), i18n)).toBe(
    isAccepted ? undefined : 'This IBAN code is not valid.',
  );
});

test.each([
  ['agri fr pp', true],
  ['AGRIFRPP8-1', true],
  ['AGRIFRPP8', false],
  ['AGR1FRPP', false],
  ['AGRIFRPP8822', false],
])('the BIC %s is accepted: %s', (input, isAccepted) => {
  expect(isBic(formatBankCode(input), i18n)).toBe(
    isAccepted ? undefined : 'This BIC code is not valid.',
  );
});
