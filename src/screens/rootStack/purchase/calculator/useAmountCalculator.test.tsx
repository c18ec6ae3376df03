import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { purchaseHandlerInfosVar } from '@/data/purchase';
import { makeEndowment, makeProposal } from '@/data/purchase/fixtures';

import { useStartPurchase } from '../useStartPurchase';
import { useAmountCalculator } from './useAmountCalculator';

const euros = (value: string) => ({ value, currency: 'EUR' });
const shop = { id: 7, name: 'Bakery', minPrice: euros('5'), maxPrice: euros('150') };
const endowment = makeEndowment();

type Answer = (type?: 'EQUAL' | 'FLOOR') => void;
let requests: { amount: string; answer: Answer }[] = [];

/** Answers a request for a price when the test says so. */
const gateway = new ApolloLink(({ operationName, variables }) => {
  if (operationName !== 'GetProposals') {
    return new Observable((observer) => observer.error(new Error('Not asked here')));
  }
  return new Observable((observer) => {
    const { value } = variables.request.amount;
    const answer: Answer = (cardCombinationType = 'EQUAL') => {
      const proposal = {
        cardCombinationType,
        totalEndowment: euros('50'),
        totalAmount: euros(value),
      };
      observer.next({ data: { proposals: { error: null, proposals: [proposal] } } });
      observer.complete();
    };
    requests.push({ amount: value, answer });
  });
});

const client = new ApolloClient({ cache: new InMemoryCache(), link: gateway });
const Gateway = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

async function open() {
  const { result } = await renderHook(
    () => {
      useStartPurchase({ shop, endowment });
      return useAmountCalculator({ shop, endowment });
    },
    { wrapper: Gateway },
  );
  const type = async (text: string, pause = 500) => {
    await act(async () => result.current.type(text));
    await act(async () => jest.advanceTimersByTime(pause));
  };
  return { result, type };
}

const paidFor = () => purchaseHandlerInfosVar().proposal?.totalAmount?.value;

beforeEach(() => {
  jest.useFakeTimers();
  requests = [];
});
afterEach(() => jest.useRealTimers());

test('an offer counts for the amount on screen alone, however late the answers come', async () => {
  const { result, type } = await open();
  await type('3', 100);
  await type('30');
  await type('35');
  expect(requests.map(({ amount }) => amount)).toEqual(['30', '35']);

  await act(async () => requests[0]?.answer());
  expect([result.current.isValid, paidFor()]).toEqual([false, undefined]);
  await act(async () => requests[1]?.answer());
  expect([result.current.isValid, paidFor()]).toEqual([true, '35']);

  await type('3', 0);
  expect(result.current.isValid).toBe(false);
  await type('3');
  expect([result.current.isValid, paidFor()]).toEqual([false, undefined]);
  expect(requests).toHaveLength(2);
});

test('the nearest amount is no offer', async () => {
  const { result, type } = await open();
  await type('45');
  await act(async () => requests[0]?.answer('FLOOR'));
  expect([result.current.isValid, result.current.isLeveled]).toEqual([false, true]);
});

test('a new purchase keeps nothing of the last one', async () => {
  purchaseHandlerInfosVar({ proposal: makeProposal(), shippingAddress: { city: 'Gent' } });
  await open();
  expect(purchaseHandlerInfosVar()).toEqual({ shop, endowment });
});
