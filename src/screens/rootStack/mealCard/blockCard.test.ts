import { ApolloClient, ApolloLink } from '@apollo/client';
import { of, throwError } from 'rxjs';

import { startMutation, UnknownOutcomeError } from '@/core/gateway';
import { initGraphQLCache } from '@/core/gateway/initGraphQLCache';
import { FOOD_CUSTOMER_CARDS } from '@/data/mealCard';

import { blockCard } from './blockCard';

const beneficiaryId = 'lea';
const otherFields = {
  cardNumber: null,
  contactlessPayment: null,
  expirationDate: null,
  hashedCode: null,
};
const input = { beneficiaryId, cardId: 'card', cardBlockingReason: 'LOST' } as const;

/** Blocks a card. Its status becomes "REVOKED", which this app version doesn't know. */
async function block(status: string, isResponseLost: boolean) {
  const card = { __typename: 'FoodCustomerCard', ...otherFields, id: 'card', status };
  const link = new ApolloLink(({ operationName }) => {
    const isMutation = operationName === 'BlockCustomerCard';
    if (isMutation) card.status = 'REVOKED';
    if (isMutation && isResponseLost) return throwError(() => new Error('No connection'));
    const foodCustomerCards = { __typename: 'FoodCustomerCards', items: [{ ...card }] };
    return of({ data: isMutation ? { blockCustomerCard: { ...card } } : { foodCustomerCards } });
  });
  const client = new ApolloClient({ link, cache: initGraphQLCache() });
  await client.query({ query: FOOD_CUSTOMER_CARDS, variables: { beneficiaryId } });
  const outcome = blockCard(startMutation(client).client, input).then(
    () => 'blocked',
    (error: unknown) => (error instanceof UnknownOutcomeError ? 'unknown' : 'not blocked'),
  );
  await jest.advanceTimersByTimeAsync(20_000);
  return outcome;
}

test.each([
  ['ACTIVE', false, 'blocked'],
  ['ACTIVE', true, 'blocked'],
  ['REVOKED', false, 'unknown'],
])('blocks a card: status %s, response lost: %s: %s', async (status, isResponseLost, outcome) => {
  jest.useFakeTimers();
  expect(await block(status, isResponseLost)).toBe(outcome);
  jest.useRealTimers();
});
