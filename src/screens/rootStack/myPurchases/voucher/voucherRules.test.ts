import { makeCardShop, makePurchasedCard } from '@/data/purchasedCards/fixtures';

import { getVoucherParts, type BarcodeState } from './voucherRules';

type Case = [
  barcode: BarcodeState,
  card: { code?: string; isFile?: boolean; isScanned?: boolean; hasFailed?: boolean },
  first: string | undefined,
  hasPdfButton: boolean,
];

test.each<Case>([
  ['none', { code: '1', isFile: true, isScanned: false }, undefined, true],
  ['none', { code: '1', isFile: true, isScanned: false, hasFailed: true }, 'codes', true],
  ['loading', { code: '1', isFile: true }, 'loader', true],
  ['ready', { code: '1', isFile: true }, 'barcode', true],
  ['ready', { code: '1' }, 'barcode', false],
  ['ready', { code: 'null' }, 'barcode', false],
  ['failed', { code: '1', isFile: true }, 'codes', true],
  ['failed', { code: 'null' }, 'pageButton', false],
  ['failed', {}, 'pageButton', false],
  ['ready', { isFile: true }, undefined, true],
])('barcode %s of %j: %s, PDF %s', (barcode, card, first, hasPdfButton) => {
  const { code, isFile, isScanned = true, hasFailed } = card;
  const voucher = makePurchasedCard({
    codes: { primary: code ?? null, secondary: null },
    locationUrlDownloadable: isFile,
    shop: makeCardShop({ voucherMobileAppEnabled: isScanned }),
  });
  expect(getVoucherParts(voucher, barcode, hasFailed)).toEqual({ first, hasPdfButton });
});
