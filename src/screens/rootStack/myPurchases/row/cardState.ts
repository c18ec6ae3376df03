import type { PurchasedCard } from '@/data/purchasedCards';
import { isDateExpired, isDateExpiredSoon, isDateIsNewPurchase } from '@/shared/format';

/** A card's status in the list. */
export type CardState = {
  /** The purchase is still in progress: there is no card yet. */
  isInProgress: boolean;
  isArchived: boolean;
  isCancelled: boolean;
  /** Past its expiry date, or permanently blocked. */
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

/** Whether the card is greyed out and cannot be opened. */
export const isGreyedOut = ({ isInProgress, isCancelled, isExpired }: CardState): boolean =>
  isInProgress || isCancelled || isExpired;
