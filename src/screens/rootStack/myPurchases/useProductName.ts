import { useLocalization, useTranslationApi } from '@/core/localization';
import type { PurchasedCard } from '@/data/purchasedCards';
import { CardType } from '@/graphql/schema';

const plasticCards: unknown[] = [
  CardType.Paper,
  CardType.Multi,
  CardType.Unknown,
  CardType.Physical,
];

/** What was bought: the product's own name, or the kind of card. */
export function useProductName(card: PurchasedCard): string {
  const { i18n } = useLocalization();
  const translate = useTranslationApi();
  if (plasticCards.includes(card.type)) return i18n.t('purchases.voucher.physicalCardLabel');
  const title = translate(card.shopLabel?.titles)?.text;
  return title || i18n.t('purchases.voucher.defaultLabelForShopLabel');
}
