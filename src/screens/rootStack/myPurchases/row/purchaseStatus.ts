import type { I18n } from '@/i18n';
import { CardType } from '@/graphql/schema';
import { isActivated, isShipped, type PurchasedCard } from '@/data/purchasedCards';
import { formatDate } from '@/shared/format';

import type { CardState } from './cardState';

export type PurchaseStatus = { text: string; icon?: 'clock' | 'plane' };

/** The status line of a card. */
export function getPurchaseStatus(
  i18n: I18n,
  card: PurchasedCard,
  state: CardState,
): PurchaseStatus | undefined {
  const withDate = (text: string, date: string | null | undefined) => {
    const formattedDate = formatDate(date);
    return formattedDate ? { text: `${text}${formattedDate}` } : undefined;
  };

  if (state.isInProgress) return { text: i18n.t('purchases.voucher.purchaseInProgress') };
  const multiShopStatus = card.type === CardType.Multi && getMultiShopStatus(i18n, card, withDate);
  if (multiShopStatus) return multiShopStatus;
  if (state.isCancelled)
    return withDate(i18n.t('purchases.voucher.cancelled'), card.cancellationDate);
  if (state.isExpired) return withDate(i18n.t('purchases.voucher.expired'), card.expirationDate);
  if (state.isArchived) return { text: i18n.t('purchases.voucher.archived') };
  return withDate(i18n.t('purchases.voucher.expirationDate'), card.expirationDate);
}

/** Statuses of multi-shop cards, which are shipped, activated and spent over time. */
function getMultiShopStatus(
  i18n: I18n,
  card: PurchasedCard,
  withDate: (text: string, date: string | null | undefined) => PurchaseStatus | undefined,
): PurchaseStatus | undefined {
  if (!isShipped(card)) {
    return card.oppositionDate || card.cancellationDate
      ? { text: i18n.t('purchases.voucher.shippingCancelled') }
      : { text: i18n.t('purchases.voucher.inProgress'), icon: 'clock' };
  }
  if (card.oppositionDate)
    return withDate(i18n.t('purchases.voucher.opposed'), card.oppositionDate);
  if (!isActivated(card)) return { text: i18n.t('purchases.voucher.isShipped'), icon: 'plane' };
  const isSpent = card.balance?.currentBalanceAmount?.value === '0';
  return isSpent ? { text: i18n.t('purchases.voucher.emptyBalance') } : undefined;
}
