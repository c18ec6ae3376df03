import type { Shop } from '../catalogue/catalogue.ts';
import type { PurchasedCard } from '../ledger/account.ts';
import { toMoney } from '../money.ts';
import { toIsoDate } from '../time.ts';
import { barcodeModules } from './barcode.ts';
import { encodeJpeg } from './jpeg.ts';
import { text, writePdf } from './pdf.ts';

/** In modules, the width of the narrowest bar. Scanners need the white margin. */
const quietZone = 11;
const height = 56;

/** The card's barcode as a JPEG, in Base64. */
export function drawBarcode(digits: string): string {
  const quiet = new Array<boolean>(quietZone).fill(false);
  const row = [...quiet, ...barcodeModules(digits), ...quiet];
  return encodeJpeg(new Array<boolean[]>(height).fill(row)).toString('base64');
}

/** The voucher to print or to show: one A5 page with its barcode and codes, in Base64. */
export function drawVoucher(card: PurchasedCard, shop: Shop): string {
  const primary = card.codes?.primary ?? '';
  const bars = barcodeModules(primary)
    .map((isBar, index) => (isBar ? `${60 + index * 3} 260 3 110 re f` : ''))
    .filter(Boolean);
  const page = [
    '0.91 0.27 0.27 rg 0 555 420 40 re f 1 1 1 rg',
    text(16, 568, 'Tivra', 'F2'),
    '0.1 0.11 0.12 rg',
    text(26, 500, shop.name, 'F2'),
    text(34, 450, `${toMoney(card.cents).value} €`, 'F2'),
    ...bars,
    text(14, 225, `N° ${primary}`),
    text(14, 203, `Code ${card.codes?.secondary ?? ''}`),
    text(11, 165, `Valable jusqu’au / Valid until / Geldig tot ${toIsoDate(card.expiresAt)}`),
    '0.42 0.44 0.46 rg',
    text(9, 40, 'Bac à sable : ce bon n’a aucune valeur. Sandbox: this voucher is worth nothing.'),
  ].join('\n');
  return writePdf(page).toString('base64');
}
