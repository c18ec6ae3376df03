import { useLocalization, useTranslationApi } from '@/core/localization';
import { isPlastic, type PurchasedCard } from '@/data/purchasedCards';

/** The product's own name or, if it has none, the kind of card. */
export function useProductName(card: PurchasedCard): string {
  const { i18n } = useLocalization();
  const translate = useTranslationApi();
  if (isPlastic(card)) return i18n.t('purchases.voucher.physicalCardLabel');
  const title = translate(card.shopLabel?.titles)?.text;
  return title || i18n.t('purchases.voucher.defaultLabelForShopLabel');
}
