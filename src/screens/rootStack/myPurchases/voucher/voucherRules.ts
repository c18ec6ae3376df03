import type { PurchasedCard } from '@/data/purchasedCards';

/** `none` if the shop does not accept barcodes. */
export type BarcodeState = 'none' | 'loading' | 'failed' | 'ready';

export type VoucherParts = {
  content?: 'barcode' | 'loader' | 'codes';
  /** Opens the card's PDF or its page. */
  button?: 'pdf' | 'page';
};

/** The gateway sends some missing codes as the string "null". */
export const isCode = (code?: string | null): code is string => Boolean(code) && code !== 'null';

export const hasCodes = ({ codes }: PurchasedCard): boolean =>
  isCode(codes?.primary) || isCode(codes?.secondary);

export const acceptsBarcodes = ({ shop }: PurchasedCard): boolean =>
  shop?.voucherMobileAppEnabled === true;

/**
 * What to show at the till: the barcode, or a way to the voucher. Without a barcode, the cashier
 * types the codes, which are also available offline.
 */
export function getVoucherParts(
  card: PurchasedCard,
  barcode: BarcodeState,
  hasVoucherFailed = false,
): VoucherParts {
  const typedCodes = hasCodes(card) ? 'codes' : undefined;
  if (!acceptsBarcodes(card)) {
    return { content: hasVoucherFailed ? typedCodes : undefined, button: 'pdf' };
  }

  const button = card.locationUrlDownloadable === true ? 'pdf' : undefined;
  // The gateway generates barcodes even for codes that it sends as "null".
  const hasBarcode = Boolean(card.codes?.primary || card.codes?.secondary);
  if (hasBarcode && barcode === 'ready') return { content: 'barcode', button };
  if (hasBarcode && barcode === 'loading') return { content: 'loader', button };
  return { content: typedCodes, button: button ?? 'page' };
}
