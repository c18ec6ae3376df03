import { act } from '@testing-library/react-native';

import { purchaseHandlerInfosVar } from '@/data/purchase';
import { makeEndowment, makeProposal } from '@/data/purchase/fixtures';
import { renderScreenHook } from '@/shared/testing';

import { useStartPurchase } from '../useStartPurchase';
import { useAmountCalculator } from './useAmountCalculator';

const euros = (value: string) => ({ value, currency: 'EUR' });
const shop = { id: 7, name: 'Bakery', minPrice: euros('5'), maxPrice: euros('150') };
const endowment = makeEndowment();

type Respond = (type?: 'EQUAL' | 'FLOOR') => void;
let requests: { amount: string; respond: Respond }[] = [];

/** Keeps each price request pending until the test responds to it. */
const holdRequest = ({ request }: { request?: { amount: { value: string } } }) =>
  new Promise<object>((resolve) => {
    const value = request?.amount.value ?? '';
    const respond: Respond = (cardCombinationType = 'EQUAL') => {
      const totals = { totalEndowment: euros('50'), totalAmount: euros(value) };
      resolve({ proposals: { proposals: [{ cardCombinationType, ...totals }] } });
    };
    requests.push({ amount: value, respond });
  });

async function openCalculator() {
  const { result } = await renderScreenHook(
    () => {
      useStartPurchase({ shop, endowment });
      return useAmountCalculator({ shop, endowment });
    },
    { responses: { GetProposals: holdRequest } },
  );
  const type = async (text: string, pause = 500) => {
    await act(async () => result.current.typeAmount(text));
    await act(async () => jest.advanceTimersByTime(pause));
  };
  return { result, type };
}

const getStoredTotal = () => purchaseHandlerInfosVar().proposal?.totalAmount?.value;

beforeEach(() => {
  jest.useFakeTimers();
  requests = [];
});
afterEach(() => jest.useRealTimers());

test('accepts a price only for the current amount, even if responses are late', async () => {
  const { result, type } = await openCalculator();
  await type('3', 100);
  await type('30');
  await type('35');
  expect(requests.map(({ amount }) => amount)).toEqual(['30', '35']);

  await act(async () => requests[0]?.respond());
  expect([result.current.isValid, getStoredTotal()]).toEqual([false, undefined]);
  await act(async () => requests[1]?.respond());
  expect([result.current.isValid, getStoredTotal()]).toEqual([true, '35']);

  await type('3', 0);
  expect(result.current.isValid).toBe(false);
  await type('3');
  expect([result.current.isValid, getStoredTotal()]).toEqual([false, undefined]);
  expect(requests).toHaveLength(2);
});

test('a lower proposal is not valid', async () => {
  const { result, type } = await openCalculator();
  await type('45');
  await act(async () => requests[0]?.respond('FLOOR'));
  expect([result.current.isValid, result.current.isLeveled]).toEqual([false, true]);
});

test('a new purchase clears the previous one', async () => {
  purchaseHandlerInfosVar({ proposal: makeProposal(), shippingAddress: { city: 'Gent' } });
  await openCalculator();
  expect(purchaseHandlerInfosVar()).toEqual({ shop, endowment });
});
