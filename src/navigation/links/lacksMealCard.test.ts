import { createMockClient } from '@/shared/testing/createMockClient';

import { lacksMealCard } from './lacksMealCard';

test.each([
  { title: 'not whoever has a card', answers: [true], lacks: false },
  { title: 'not whoever got one since the stored answer', answers: [false, true], lacks: false },
  { title: 'whoever has none', answers: [false, false], lacks: true },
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
