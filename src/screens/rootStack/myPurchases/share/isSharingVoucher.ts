import { isPlastic, type PurchasedCard } from '@/data/purchasedCards';

/** Whether a card of the list can be passed on to somebody else. */
export const isSharingVoucher = (card: PurchasedCard, isArchived: boolean): boolean =>
  !isArchived && !isPlastic(card);
