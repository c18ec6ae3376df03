import type { PurchaseHandlerInfos } from '@/data/purchase';
import { makeArticle, makeEndowment, makeProposal } from '@/data/purchase/fixtures';

import { getReturnTarget } from './errorReturn';

const infos: PurchaseHandlerInfos = {
  shop: { id: 12, name: 'Bakery' },
  endowment: makeEndowment(),
  proposal: makeProposal({ articles: [makeArticle({ discountRatio: 0.05 })] }),
};
const shop = { shopId: '40', walletId: '7' };

test.each([
  [
    'the shop of the failed purchase',
    { errorType: 'PAYMENT', shop },
    infos,
    { to: 'shop', params: shop },
  ],
  [
    'the open purchase’s shop',
    undefined,
    infos,
    { to: 'shop', params: { shopId: '12', walletId: '60', discountRatio: 0.05 } },
  ],
  ['home without a shop', { errorType: 'PAYMENT' }, {}, { to: 'home' }],
  ['home without money', { errorType: 'FUND_UNAVAILABLE', shop }, infos, { to: 'home' }],
  [
    'the orders',
    { errorType: 'ALREADY_BAG', shop },
    infos,
    { to: 'purchases', params: { refetch: true, resetNav: true } },
  ],
] as const)('leads to %s', (_name, params, purchaseInfos, expected) => {
  expect(getReturnTarget(params, purchaseInfos)).toEqual(expected);
});
