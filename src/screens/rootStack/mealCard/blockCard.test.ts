import { ApolloClient, ApolloLink } from '@apollo/client';
import { of, throwError } from 'rxjs';

import { startMutation, UnknownOutcomeError } from '@/core/gateway';
import { initGraphQLCache } from '@/core/gateway/initGraphQLCache';
import { FOOD_CUSTOMER_CARDS } from '@/data/mealCard';

import { blockCard } from './blockCard';

const beneficiaryId = 'lea';
const unread = {
  cardNumber: null,
  contactlessPayment: null,
  expirationDate: null,
  hashedCode: null,
};
const opposition = { beneficiaryId, cardId: 'card', cardBlockingReason: 'LOST' } as const;

/** Blocks a card. Its status becomes "REVOKED", which this app version doesn't know. */
async function stop(status: string, isAnswerLost: boolean) {
  const card = { __typename: 'FoodCustomerCard', ...unread, id: 'card', status };
  const link = new ApolloLink(({ operationName }) => {
    const isOrder = operationName === 'BlockCustomerCard';
    if (isOrder) card.status = 'REVOKED';
    if (isOrder && isAnswerLost) return throwError(() => new Error('No connection'));
    const foodCustomerCards = { __typename: 'FoodCustomerCards', items: [{ ...card }] };
    return of({ data: isOrder ? { blockCustomerCard: { ...card } } : { foodCustomerCards } });
  });
  const client = new ApolloClient({ link, cache: initGraphQLCache() });
  await client.query({ query: FOOD_CUSTOMER_CARDS, variables: { beneficiaryId } });
  const end = blockCard(startMutation(client).client, opposition).then(
    () => 'stopped',
    (error: unknown) => (error instanceof UnknownOutcomeError ? 'unknown' : 'not stopped'),
  );
  await jest.advanceTimersByTimeAsync(20_000);
  return end;
}

test.each([
  ['ACTIVE', false, 'stopped'],
  ['ACTIVE', true, 'stopped'],
  ['REVOKED', false, 'unknown'],
])('status %s, response lost: %s: %s', async (status, isAnswerLost, end) => {
  jest.useFakeTimers();
  expect(await stop(status, isAnswerLost)).toBe(end);
  jest.useRealTimers();
});
