import { i18n } from '@/i18n';

import { amountBetween, isAmount, sanitiseAmount, toAmountValue } from './amount';
import { getFirstError, required } from './rules';

test.each([
  ['150', '150'],
  ['12,5', '12.5'],
  ['12.50 €', '12.50'],
  ['1 49,25 €', '149.25'],
  ['12,', '12'],
  ['1,234', /not valid/],
  ['€1,234.50', /not valid/],
  ['1.234,5 €', /not valid/],
  [',5', /not valid/],
  ['€', /required/],
])('%s typed as an amount', (typed, expected) => {
  const text = sanitiseAmount(typed);
  const message = getFirstError([required, isAmount], text, i18n);
  if (typeof expected === 'string') {
    expect(message).toBeUndefined();
    expect(toAmountValue(text)).toBe(expected);
  } else {
    expect(message).toMatch(expected);
  }
});

test.each([
  ['0,99', /less than the limit \(1 €\)/],
  ['1', undefined],
  ['12,50', undefined],
  ['12,51', /greater than .* \(12\.50 €\)/],
])('%s between 1 and 12.5', (text, message) => {
  const error = amountBetween(1, '12.5')(text, i18n);
  if (message) expect(error).toMatch(message);
  else expect(error).toBeUndefined();
});

test.each([
  ['fr', /\(1 234,50 €\)/],
  ['nl', /\(€ 1\.234,50\)/],
])('formats the limit in %s', async (language, message) => {
  await i18n.changeLanguage(language);
  const error = amountBetween(1, '1234.5')('2000', i18n) ?? '';
  expect(error.replace(/[\u00a0\u202f]/g, ' ')).toMatch(message);
});
