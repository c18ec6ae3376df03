import { GraphQLError } from 'graphql';

import { refreshAmounts } from '@/data/amounts/refreshAmounts';
import { CURRENT_USER_ENDOWMENTS } from '@/data/wallets/documents';
import { createMockClient } from '@/shared/testing/createMockClient';

const MINUTE = 60_000;

test.each([
  ['every minute while the gateway is unreachable', new Error('No connection'), 70, MINUTE],
  ['with backoff after GraphQL errors', new GraphQLError('Out of order'), 20, 60 * MINUTE],
])('retries a failed refresh in a single loop, %s', async (_case, failure, limit, delay) => {
  jest.useFakeTimers();
  let isBroken = false;
  const { client, sent } = createMockClient({
    getCurrentUserEndowment: () => (isBroken ? failure : {}),
  });
  const firstQuery = client.query({ query: CURRENT_USER_ENDOWMENTS });
  await jest.advanceTimersByTimeAsync(100);
  await firstQuery;
  isBroken = true;
  for (let changes = 0; changes < 5; changes += 1) void refreshAmounts(client);
  await jest.advanceTimersByTimeAsync(60 * MINUTE);
  const { length } = sent('getCurrentUserEndowment');
  expect(length).toBeLessThan(limit);
  isBroken = false;
  await jest.advanceTimersByTimeAsync(delay);
  expect(sent('getCurrentUserEndowment').length).toBe(length + 1);
  expect(console).toHaveWarned('Refetching after a change failed');
  jest.useRealTimers();
});
