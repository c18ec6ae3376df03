import { canUseInWeb, type PurchasedCard } from '@/data/purchasedCards';
import type { I18n } from '@/i18n';
import { checkStrValidity, formatMoney } from '@/shared/format';

export type SharedVoucher = {
  /** The voucher is a page on the shop's site. */
  url?: string;
  /** The voucher is attached to the message as a PDF. */
  hasFile?: boolean;
};

/** The message to the person who receives the card. */
export function getShareMessage(i18n: I18n, card: PurchasedCard, voucher: SharedVoucher): string {
  const { shop, price } = card;
  const gift = i18n.t('purchases.voucher.shareMessage', {
    shop: shop?.name ?? '',
    amount: formatMoney(price) ?? '',
  });
  const instructions = voucher.url
    ? i18n.t('purchases.voucher.shareLinkCodeMessage', { url: voucher.url })
    : canUseInWeb(card) && describeCodes(i18n, card, voucher);
  const help = shop?.helpUrl && i18n.t('purchases.voucher.shareHelpMessage', { url: shop.helpUrl });
  return [[gift, instructions].filter(Boolean).join('\n'), help].filter(Boolean).join('\n\n');
}

function describeCodes(i18n: I18n, { codes }: PurchasedCard, { hasFile }: SharedVoucher) {
  const { primary, secondary } = codes ?? {};
  if (!checkStrValidity(primary)) return undefined;
  if (!checkStrValidity(secondary)) {
    return hasFile
      ? i18n.t('purchases.voucher.sharePDFAndWebCodeMessagePrimary', { primary })
      : i18n.t('purchases.voucher.shareWebCodeMessagePrimary', { primary });
  }
  return hasFile
    ? i18n.t('purchases.voucher.sharePDFAndWebCodeMessage', { primary, secondary })
    : i18n.t('purchases.voucher.shareWebCodeMessage', { primary, secondary });
}
