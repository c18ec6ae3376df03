import type { ApolloClient } from '@apollo/client';

import { makeOrder } from '@/data/purchase/fixtures';

import { createPurchaseServices } from './createPurchaseServices';

const refused = (code: string) => ({ __typename: 'GiftError', code });

test.each([
  ['is accepted', { __typename: 'PurchaseResponse' }, 'UNKNOWN', { type: 'accepted' }],
  [
    'comes too soon',
    refused('17005'),
    'UNKNOWN',
    { type: 'refused', status: 'FAILED_ALREADY_BAG' },
  ],
  ['is a duplicate', refused('17005'), 'PENDING', { type: 'unclear' }],
  ['is refused for another reason', refused('1'), 'UNKNOWN', { type: 'unclear' }],
])('an order that %s', async (_what, proposalPurchase, status, result) => {
  const client: Partial<ApolloClient> = {
    mutate: jest.fn().mockResolvedValue({ data: { proposalPurchase } }),
    query: jest.fn().mockResolvedValue({ data: { purchaseStatus: { status, error: null } } }),
  };
  const services = createPurchaseServices(client as ApolloClient);
  expect(await services.order(makeOrder())).toEqual(result);
});
