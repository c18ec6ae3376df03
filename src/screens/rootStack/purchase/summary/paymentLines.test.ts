import type { PurchaseHandlerInfos } from '@/data/purchase';
import { makeArticle, makeFee, makeProposal } from '@/data/purchase/fixtures';

import { findBalanceUsed, formatPercent, getPaymentLines } from './paymentLines';

const euros = (value: string) => ({ value, currency: 'EUR' });

test.each([
  ['50', '20.00', '30'],
  ['50', '19.50', '30.5'],
  ['20', '-10.00', '20'],
  ['30', '0.00', '30'],
  ['0', '-30.00', undefined],
])('a wallet of %s with %s left pays %s', (balance, left, used) => {
  expect(findBalanceUsed(euros(balance), euros(left))?.value).toBe(used);
});

test.each([
  [0.05, '5'],
  [0.075, '7.50'],
  [0.1234, '12.34'],
])('%d is %s percent', (ratio, text) => {
  expect(formatPercent(ratio)).toBe(text);
});

const proposal = makeProposal({
  articles: [makeArticle({ discountRatio: 0.05 })],
  totalAmount: euros('85'),
  totalFacialAmount: euros('85'),
  totalEndowment: euros('100'),
});
const none = { grantAmount: euros('0'), discountAmount: euros('0') };
const summarize = (infos: PurchaseHandlerInfos, amounts = none) =>
  getPaymentLines(infos, { remainingAmount: euros('15.00'), ...amounts }).map(
    ({ type, amount }) => `${type} ${amount.value}`,
  );

test('omits lines without an amount', () => {
  expect(summarize({ proposal })).toEqual(['total 85', 'balance 85']);
});

test('sorts all kinds of lines and uses current ticket prices', () => {
  const stock = (price: string, quantity: string) => ({
    labelStock: { label: { id: price, code: price, titles: [] }, price: euros(price), quantity: 9 },
    quantity,
  });
  expect(
    summarize(
      {
        labelStockSelected: [stock('10', '3'), stock('25', '1'), stock('9', '')],
        proposal: {
          ...proposal,
          articles: [makeArticle({ code: '25', facialPrice: euros('27') })],
          shopFee: makeFee('0'),
        },
      },
      { grantAmount: euros('4'), discountAmount: euros('2') },
    ),
  ).toEqual(['label 30', 'label 27', 'total 85', 'fees 0', 'discount 2', 'grant 4', 'balance 85']);
});
