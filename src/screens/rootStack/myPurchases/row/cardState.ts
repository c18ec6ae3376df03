import type { PurchasedCard } from '@/data/purchasedCards';
import { isDateExpired, isDateExpiredSoon, isDateIsNewPurchase } from '@/shared/format';

/** How a card stands in the list. */
export type CardState = {
  /** A purchase that is still running; its card does not exist yet. */
  isInProgress: boolean;
  isArchived: boolean;
  isCancelled: boolean;
  /** Its time is over, or it has been blocked for good. */
  isExpired: boolean;
  isNew: boolean;
  expiresSoon: boolean;
};

export function getCardState(
  card: PurchasedCard,
  now: number,
  { isInProgress = false, isArchived = false } = {},
): CardState {
  const isCancelled = Boolean(card.cancellationDate);
  const isExpired = isDateExpired(card.expirationDate, now) || Boolean(card.oppositionDate);
  const isUsable = !isInProgress && !isArchived && !isCancelled && !isExpired;
  return {
    isInProgress,
    isArchived,
    isCancelled,
    isExpired,
    isNew: isUsable && isDateIsNewPurchase(card.consumptionDate, now),
    expiresSoon: isUsable && isDateExpiredSoon(card.expirationDate, now),
  };
}

/** Whether the card is drawn in grey, and leads nowhere. */
export const isOver = ({ isInProgress, isCancelled, isExpired }: CardState): boolean =>
  isInProgress || isCancelled || isExpired;
