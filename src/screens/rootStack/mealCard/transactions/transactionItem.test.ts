import { i18n } from '@/core/localization';
import type { MealCardTransaction } from '@/data/mealCard';

import { buildTransactionItem } from './transactionItem';

test.each([
  ['en', -18.9, 18.9, '- €18.90'],
  ['fr', -18.9, 18.9, '- 18,90 €'],
  ['nl', 171, 171, '+ € 171'],
  ['fr', -12345.67, 12345.67, '- 12 345,67 €'],
  ['en', 0, 8, '- €8'],
  ['en', 4.5, 12.5, '+ €4.50'],
])('in %s, formats %s out of %s as %s', async (language, amount, total, text) => {
  await i18n.changeLanguage(language);
  const item = buildTransactionItem({ amount, total } as MealCardTransaction);
  expect(item.transactionAmount.replace(/\s/g, ' ')).toBe(text);
});
