import { createMockClient } from '@/shared/testing/createMockClient';

import { lacksMealCard } from './lacksMealCard';

test.each([
  { title: 'false with a card', responses: [true], lacks: false },
  { title: 'false with a card newer than the cache', responses: [false, true], lacks: false },
  { title: 'true without one', responses: [false, false], lacks: true },
])('$title', async ({ responses, lacks }) => {
  const remaining = [...responses];
  const { client } = createMockClient({
    getCurrentUser: () => ({
      authenticatedUser: { id: 'lea', foodIsUserWalletExists: remaining.shift() },
    }),
  });
  expect(await lacksMealCard(client)).toBe(lacks);
  expect(remaining).toEqual([]);
});
