import { makeCardShop, makePurchasedCard } from '@/data/purchasedCards/fixtures';

import { getVoucherParts, type BarcodeState } from './voucherRules';

type Case = [
  barcode: BarcodeState,
  card: { code?: string; isFile?: boolean; isScanned?: boolean; hasFailed?: boolean },
  first: string | undefined,
  button: string | undefined,
];

test.each<Case>([
  ['none', { code: '1', isFile: true, isScanned: false }, undefined, 'pdf'],
  ['none', { code: '1', isFile: true, isScanned: false, hasFailed: true }, 'codes', 'pdf'],
  ['loading', { code: '1', isFile: true }, 'loader', 'pdf'],
  ['ready', { code: '1', isFile: true }, 'barcode', 'pdf'],
  ['ready', { code: '1' }, 'barcode', undefined],
  ['ready', { code: 'null' }, 'barcode', undefined],
  ['failed', { code: '1', isFile: true }, 'codes', 'pdf'],
  ['failed', { code: '1' }, 'codes', 'page'],
  ['failed', { code: 'null' }, undefined, 'page'],
  ['failed', {}, undefined, 'page'],
  ['ready', { isFile: true }, undefined, 'pdf'],
])('barcode %s, %j: %s, button %s', (barcode, card, first, button) => {
  const { code, isFile, isScanned = true, hasFailed } = card;
  const voucher = makePurchasedCard({
    codes: { primary: code ?? null, secondary: null },
    locationUrlDownloadable: isFile,
    shop: makeCardShop({ voucherMobileAppEnabled: isScanned }),
  });
  expect(getVoucherParts(voucher, barcode, hasFailed)).toEqual({ first, button });
});
