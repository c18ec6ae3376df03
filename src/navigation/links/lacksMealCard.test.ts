import { createMockClient } from '@/shared/testing/createMockClient';

import { lacksMealCard } from './lacksMealCard';

test.each([
  { title: 'false with a card', answers: [true], lacks: false },
  { title: 'false with a card newer than the cache', answers: [false, true], lacks: false },
  { title: 'true without one', answers: [false, false], lacks: true },
])('$title', async ({ answers, lacks }) => {
  const left = [...answers];
  const { client } = createMockClient({
    getCurrentUser: () => ({
      authenticatedUser: { id: 'lea', foodIsUserWalletExists: left.shift() },
    }),
  });
  expect(await lacksMealCard(client)).toBe(lacks);
  expect(left).toEqual([]);
});
