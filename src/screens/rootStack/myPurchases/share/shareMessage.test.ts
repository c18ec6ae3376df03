import type { PurchasedCard } from '@/data/purchasedCards';
import { makeCardShop, makePurchasedCard } from '@/data/purchasedCards/fixtures';
import { createI18n } from '@/i18n';

import { getShareMessage, type SharedVoucher } from './shareMessage';

const i18n = createI18n('en');
const gift = "Good news, I'm sharing an e-gift card from Bakery worth €30 with you! 🎉";
const both = { primary: '123', secondary: '45' };
const onInternet = {
  availableOnInternet: true,
  availableInShop: null,
  availableImmediately: null,
  availableOnSmartPhone: null,
  cumulativeWithPromotion: null,
  allAmounts: null,
};

test.each<[PurchasedCard['type'], PurchasedCard['codes'], SharedVoucher, string]>([
  [
    'CODE',
    both,
    {},
    'To be used on the internet with the following codes: \n- Code number: 123 \n- Security code: 45',
  ],
  [
    'CODE',
    { primary: '123', secondary: 'null' },
    {},
    'To use on the internet with the following code: \n- Code number: 123',
  ],
  ['CODE', { primary: 'null', secondary: null }, {}, ''],
  ['CODE', both, { url: 'https://shop.example/v' }, 'Follow this link: https://shop.example/v'],
  [
    'VOUCHER',
    { primary: '123', secondary: null },
    { hasFile: true },
    'To be used in store with the PDF or on the internet with the following code: \n- Code number: 123',
  ],
  ['MANUAL', both, { hasFile: true }, ''],
])('%s with %j, shared with %j', (type, codes, voucher, use) => {
  const shop = makeCardShop({ conditionAttributes: onInternet });
  const message = getShareMessage(i18n, makePurchasedCard({ type, codes, shop }), voucher);
  expect(message).toBe(use ? `${gift}\n${use}` : gift);
});

test('separates the shop’s help link', () => {
  const shop = makeCardShop({ helpUrl: 'https://shop.example/help' });
  const lines = getShareMessage(i18n, makePurchasedCard({ shop }), { hasFile: true }).split('\n');
  expect(lines).toEqual([gift, '', expect.stringContaining('https://shop.example/help')]);
});
