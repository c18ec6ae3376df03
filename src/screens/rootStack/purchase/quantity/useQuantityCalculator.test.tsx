import { act, waitFor } from '@testing-library/react-native';

import { purchaseHandlerInfosVar, type LabelStock } from '@/data/purchase';
import { makeEndowment } from '@/data/purchase/fixtures';
import { renderScreenHook } from '@/shared/testing';

import { useStartPurchase } from '../useStartPurchase';
import { useQuantityCalculator } from './useQuantityCalculator';

const euros = (value: string) => ({ value, currency: 'EUR' });
const shop = { id: 7, name: 'Circus' };
const endowment = makeEndowment();
const ticket: LabelStock = {
  label: { id: 'adult', code: 'A', titles: [] },
  price: euros('10'),
  quantity: 9,
};

type Request = { articles: { quantity: number }[] };
let pendingRequests: ((response: object | Error) => void)[] = [];
const price = (total: string) => ({
  proposals: { proposals: [{ totalAmount: euros(total), totalEndowment: euros('50') }] },
});

async function openCalculator() {
  const sent: number[] = [];
  const { result } = await renderScreenHook(
    () => {
      useStartPurchase({ shop, endowment });
      return useQuantityCalculator({ shop, discountRatio: 0.05, endowment });
    },
    {
      responses: {
        GetProposals: ({ request }: { request?: Request }) => {
          sent.push(request?.articles[0]?.quantity ?? 0);
          return new Promise<object | Error>((resolve) => pendingRequests.push(resolve));
        },
      },
    },
  );
  const choose = (quantity: number) =>
    act(async () => result.current.setQuantity(ticket, quantity));
  const respond = (index: number, data: object | Error) =>
    act(async () => pendingRequests[index]?.(data));
  return { result, choose, respond, sent };
}

const getStoredTotal = () => purchaseHandlerInfosVar().proposal?.totalAmount?.value;

beforeEach(() => {
  pendingRequests = [];
  purchaseHandlerInfosVar({});
});

test('ignores the price of an earlier selection', async () => {
  const { result, choose, respond } = await openCalculator();
  await choose(2);
  await choose(3);
  await respond(0, price('20'));
  expect([result.current.isValid, getStoredTotal()]).toEqual([false, undefined]);
  await respond(1, price('30'));
  expect([result.current.isValid, getStoredTotal()]).toEqual([true, '30']);
  await choose(4);
  expect([result.current.isValid, getStoredTotal()]).toEqual([false, undefined]);
});

test('no longer shows a discount that has ended', async () => {
  const { result, choose, respond } = await openCalculator();
  expect(result.current.discountRatio).toBe(0.05);
  await choose(2);
  await respond(0, {
    proposals: { proposals: [{ articles: [{ code: 'A', discountRatio: null }] }] },
  });
  expect(result.current.discountRatio).toBeNull();
});

test('reports a failed price request and allows a retry', async () => {
  const { result, choose, respond, sent } = await openCalculator();
  await choose(2);
  await respond(0, new Error('No connection'));
  await waitFor(() => expect(result.current.summary?.variant).toBe('error'));
  expect(result.current.isValid).toBe(false);

  await act(async () => result.current.retry?.());
  await respond(1, price('20'));
  expect([result.current.isValid, getStoredTotal()]).toEqual([true, '20']);
  expect(sent).toEqual([2, 2]);
  expect(console).toHaveWarned('The selection could not be priced');
});
