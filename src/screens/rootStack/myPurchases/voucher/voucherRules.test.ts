import { makeCardShop, makePurchasedCard } from '@/data/purchasedCards/fixtures';

import { getVoucherParts, type BarcodeState } from './voucherRules';

type Case = [
  barcode: BarcodeState,
  card: { code?: string; isPdf?: boolean; acceptsBarcodes?: boolean; hasFailed?: boolean },
  content: string | undefined,
  button: string | undefined,
];

test.each<Case>([
  ['none', { code: '1', isPdf: true, acceptsBarcodes: false }, undefined, 'pdf'],
  ['none', { code: '1', isPdf: true, acceptsBarcodes: false, hasFailed: true }, 'codes', 'pdf'],
  ['loading', { code: '1', isPdf: true }, 'loader', 'pdf'],
  ['ready', { code: '1', isPdf: true }, 'barcode', 'pdf'],
  ['ready', { code: '1' }, 'barcode', undefined],
  ['ready', { code: 'null' }, 'barcode', undefined],
  ['failed', { code: '1', isPdf: true }, 'codes', 'pdf'],
  ['failed', { code: '1' }, 'codes', 'page'],
  ['failed', { code: 'null' }, undefined, 'page'],
  ['failed', {}, undefined, 'page'],
  ['ready', { isPdf: true }, undefined, 'pdf'],
])('barcode %s, %j: %s, button %s', (barcode, card, content, button) => {
  const { code, isPdf, acceptsBarcodes = true, hasFailed } = card;
  const voucher = makePurchasedCard({
    codes: { primary: code ?? null, secondary: null },
    locationUrlDownloadable: isPdf,
    shop: makeCardShop({ voucherMobileAppEnabled: acceptsBarcodes }),
  });
  expect(getVoucherParts(voucher, barcode, hasFailed)).toEqual({ content, button });
});
