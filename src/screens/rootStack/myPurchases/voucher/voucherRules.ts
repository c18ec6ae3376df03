import type { PurchasedCard } from '@/data/purchasedCards';

/** Where the card's barcode is: `none` when there is nothing to wait for. */
export type BarcodeState = 'none' | 'loading' | 'failed' | 'ready';

export type VoucherParts = {
  first?: 'barcode' | 'loader' | 'codes' | 'pageButton';
  hasPdfButton: boolean;
};

/** The gateway writes some missing codes as this text. */
export const isCode = (code?: string | null): code is string => Boolean(code) && code !== 'null';

export const hasCodes = ({ codes }: PurchasedCard): boolean =>
  Boolean(codes?.primary || codes?.secondary);

export const takesBarcodes = ({ shop }: PurchasedCard): boolean =>
  shop?.voucherMobileAppEnabled === true;

/** What the till can read of a card: its barcode, the codes under it, or a voucher elsewhere. */
export function getVoucherParts(card: PurchasedCard, barcode: BarcodeState): VoucherParts {
  if (!takesBarcodes(card)) return { hasPdfButton: true };
  const hasPdfButton = card.locationUrlDownloadable === true;
  if (hasCodes(card)) {
    const first = { ready: 'barcode', loading: 'loader', failed: 'codes', none: 'codes' } as const;
    return { first: first[barcode], hasPdfButton };
  }
  return { first: hasPdfButton ? undefined : 'pageButton', hasPdfButton };
}
