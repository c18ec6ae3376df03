import { i18n } from '@/i18n';

import { amountBetween, cleanAmount, toAmountValue } from './amount';

test.each([
  ['12,50', '12,50', '12.50'],
  ['12.5 €', '12.5', '12.5'],
  ['1 234,50 €', '1234,50', '1234.50'],
  ['1.234,50', '1234,50', '1234.50'],
  ['12,', '12,', '12'],
  ['12,505', '12,50', '12.50'],
  ['abc', '', '0'],
])('%s is typed as %s and sent as %s', (typed, shown, sent) => {
  expect(cleanAmount(typed)).toBe(shown);
  expect(toAmountValue(shown)).toBe(sent);
});

test.each([
  ['0,99', /less than the limit \(1 €\)/],
  ['1', undefined],
  ['12,50', undefined],
  ['12,51', /greater than .* \(12\.50 €\)/],
])('%s between 1 and 12.5', (text, message) => {
  const answer = amountBetween(1, '12.5')(text, i18n);
  if (message) expect(answer).toMatch(message);
  else expect(answer).toBeUndefined();
});

test.each([
  ['fr', /\(1 234,50 €\)/],
  ['nl', /\(€ 1\.234,50\)/],
])('%s names the limit as its readers write it', async (language, message) => {
  await i18n.changeLanguage(language);
  const answer = amountBetween(1, '1234.5')('2000', i18n) ?? '';
  expect(answer.replace(/[\u00a0\u202f]/g, ' ')).toMatch(message);
});
