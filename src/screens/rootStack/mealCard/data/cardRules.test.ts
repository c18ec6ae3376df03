import type { MealCard } from '@/data/mealCard';

import { listCards, shouldDisplayFoodCardExpiryNotice } from './cardRules';

const day = 86_400_000;
const now = Date.parse('2026-03-02T10:00:00Z');
const cardOf = (status: string, days = 10, id: string | null = '1') =>
  ({ id, status, expirationDate: new Date(now + days * day).toISOString() }) as MealCard;

test.each([
  ['expires in 45 days', cardOf('RENEW', 45), [], true],
  ['expires later', cardOf('RENEW', 45.1), [], false],
  ['has expired', cardOf('EXPIRED', 100), [], true],
  ['is active', cardOf('ACTIVE'), [], false],
  ['has an ordered successor', cardOf('RENEW'), [cardOf('PENDING')], false],
  ['has no date', { ...cardOf('EXPIRED'), expirationDate: null }, [], false],
])('the expiry notice if the card %s', (_what, card, others, isShown) => {
  expect(shouldDisplayFoodCardExpiryNotice(card, [card, ...others], now)).toBe(isShown);
});

test('lists a card that was never ordered only if it is the only one', () => {
  const missing = cardOf('NOT_ORDERED', 0, null);
  const active = cardOf('ACTIVE');
  expect(listCards([missing])).toEqual([missing]);
  expect(listCards([missing, active])).toEqual([active]);
});
